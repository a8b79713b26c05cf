import { type HtmlNode, parseHtml } from './parseHtml';

const write = (nodes: HtmlNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      const { tag, href, children } = node;
      return `[${tag}${href === undefined ? '' : ` ${href}`}: ${write(children)}]`;
    })
    .join('');

test.each([
  ['<p style="color: red">Two <B>bold</B>\n  words</p>', '[p: Two [b: bold] words]'],
  ['<p>one\\r\\ntwo\\nthree<br/>four</p>', '[p: one\ntwo\nthree\nfour]'],
  ['<p>a<img src=x onerror="alert(1)">b</p>', '[p: ab]'],
  ['<p>one<br>\n  two <span> three</span></p>', '[p: one\ntwo three]'],
  [
    '<table><tr><td>Net</td><td>16 oz</td></tr><tr><td>Peru</td></tr></table>',
    '[div: [div:  Net 16 oz][div:  Peru]]',
  ],
  ['<b>Note<p>one</p> <ul><li>two</ul></b>', '[b: Note][p: [b: one]] [ul: [li: [b: two]]]'],
  ['a<script>if (a < b) document.write("<b>x</b>")</script>b<style>p {}</style>', 'ab'],
  ['a<iframe><p>inside</p></iframe><!-- <p>note</p> -->b', 'ab'],
  ['<a class="x" href="https://x.com/?a=1&amp;b=2">here</a>', '[a https://x.com/?a=1&b=2: here]'],
  [
    'Mac &amp; Cheese &#8482; caf&eacute; &lt;b&gt; &nope; &#x110000;',
    'Mac & Cheese ™ café <b> &nope; &#x110000;',
  ],
  [
    '<p>first<p>second<ul><li>one<li>two</ul>rest</p>',
    '[p: first][p: second][ul: [li: one][li: two]]rest',
  ],
  ['<ul><li>a<ul><li>b</ul><li>c</ul>', '[ul: [li: a[ul: [li: b]]][li: c]]'],
  ['<dl><dt>Term<dd>Text</dl>5 < 6</b>', '[dl: [dt: Term][dd: Text]]5 < 6'],
])('%s', (html, expected) => expect(write(parseHtml(html))).toBe(expected));
