export interface HtmlElement {
  tag: string;
  /** Where a link leads, as it is written. */
  href?: string;
  children: HtmlNode[];
}
export type HtmlNode = string | HtmlElement;

const BLOCKS = 'p h1 h2 h3 h4 h5 h6 dl dt dd ul ol li div'.split(' ');
const KNOWN = new Set([...BLOCKS, ...'b strong i em u a'.split(' ')]);
/** Drawn plainly, but on lines of their own, so that their words do not run into the next ones. */
const LINES = 'table tr caption blockquote section article header footer center pre'.split(' ');
/** Nothing of these is shown, not even the text in them. */
const HIDDEN = new Set(
  'head body webview scripts script style iframe template noscript'.split(' '),
);
/** An item ends the one before it, unless a new list has begun in that. */
const ENDS: Record<string, string[]> = { li: ['li'], dt: ['dt', 'dd'], dd: ['dt', 'dd'] };
const TAG = /<!--[^]*?(?:-->|$)|<![^>]*>|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^'">])*)>/gi;
const HREF = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/i;

export const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && BLOCKS.includes(node.tag);

/**
 * Reads a short HTML text. Known tags become elements, of unknown ones only their text is left, and attributes but
 * for a link's address are dropped.
 */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', children: [] };
  const open = [root];
  const last = () => open.at(-1)!;
  const close = (...tags: string[]) => {
    const at = open.findLastIndex(({ tag }) => tags.includes(tag));
    if (at > 0) open.length = at;
  };
  let end = 0;
  let hidden: string | undefined;
  for (const { 0: all, 1: slash, 2: name = '', 3: attributes = '', index } of html.matchAll(TAG)) {
    if (!hidden) addText(last(), html.slice(end, index));
    end = index + all.length;
    const tag = LINES.includes(name.toLowerCase()) ? 'div' : name.toLowerCase();
    if (hidden) {
      if (slash && tag === hidden) hidden = undefined;
    } else if (slash) close(tag);
    else if (HIDDEN.has(tag)) hidden = tag;
    else if (tag === 'br' || tag === 'hr') last().children.push('\n');
    else if (tag === 'td' || tag === 'th') addText(last(), ' ');
    else if (KNOWN.has(tag)) {
      if (BLOCKS.includes(tag)) close('p');
      const list = open.findLastIndex((element) => /^[uod]l$/.test(element.tag));
      const before = open.findLastIndex((element) => ENDS[tag]?.includes(element.tag));
      if (before > list) open.length = before;
      const element: HtmlElement = { tag, children: [] };
      const href = HREF.exec(attributes);
      if (tag === 'a' && href) element.href = decode(href[1] ?? href[2] ?? href[3]!).trim();
      last().children.push(element);
      open.push(element);
    }
  }
  if (!hidden) addText(last(), html.slice(end));
  return root.children.flatMap(blocksOutside);
}

/** A text cannot hold paragraphs: `<b><p>word</p></b>` becomes `<p><b>word</b></p>`. */
function blocksOutside(node: HtmlNode): HtmlNode[] {
  if (typeof node === 'string') return [node];
  const children = node.children.flatMap(blocksOutside);
  if (BLOCKS.includes(node.tag) || !children.some(isBlock)) return [{ ...node, children }];
  const wrap = (child: HtmlNode): HtmlNode => {
    if (isBlock(child)) return { ...child, children: child.children.map(wrap) };
    return child === ' ' ? child : { ...node, children: [child] };
  };
  return children.map(wrap);
}

/** Some stored texts hold the two characters "\n" where a line ends. */
function addText({ children }: HtmlElement, source: string) {
  const before = children.at(-1);
  const needsNoBlank = typeof before === 'string' && /[ \n]$/.test(before);
  const words = source.replace(/[ \t\r\n]+/g, ' ');
  const text = decode(needsNoBlank ? words.replace(/^ /, '') : words).replace(
    /(\\r)?\\n|\\r/g,
    '\n',
  );
  if (text) children.push(text);
}

const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ugrave uacute ucirc uuml yacute thorn yuml'.split(
    ' ',
  );
const CHARACTERS: Record<string, string> = {
  ...Object.fromEntries(LATIN.map((name, i) => [name, String.fromCharCode(160 + i)])),
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  apos: "'",
  hellip: '…',
  bull: '•',
  trade: '™',
  euro: '€',
  ndash: '–',
  mdash: '—',
  lsquo: '‘',
  rsquo: '’',
  ldquo: '“',
  rdquo: '”',
};
const decode = (text: string) =>
  text.replace(/&(?:#(\d+)|#x([\da-f]+)|(\w+));/gi, (all, decimal, hex, name) => {
    if (name) return Object.hasOwn(CHARACTERS, name) ? CHARACTERS[name]! : all;
    const code = decimal ? Number(decimal) : parseInt(hex, 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : all;
  });
