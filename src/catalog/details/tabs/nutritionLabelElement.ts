import { toScriptValue } from '../../../components/web/toScriptValue';
import { TEXT } from '../../../text/TEXT';

/**
 * Defines the element `larko-nutrition-label` in a page. Give it `products`, a list of `{ audience, labels }`, and
 * `config` before it is appended. A row of `labels` is `{ name, value, daily_value?, level }`; the rows before the
 * first with a daily value (serving size, calories) make the head of the panel. All of it is written as text.
 */
export const LABEL_SCRIPT = `(function () {
  function add(parent, tag, className, text) {
    var node = parent.appendChild(document.createElement(tag));
    node.className = className;
    if (text != null) node.textContent = text;
    return node;
  }
  function addRows(panel, rows) {
    var headLength = rows.findIndex(function (row) { return row.daily_value; });
    rows.forEach(function (row, index) {
      if (index === headLength) add(panel, 'div', 'daily', ${toScriptValue(TEXT.NUTRITION_DAILY_VALUE)});
      var isHead = index < headLength;
      var line = add(panel, 'div', isHead ? 'row head' : row.level ? 'row indented' : 'row');
      add(line, 'span', 'name', row.name);
      add(line, 'span', 'value', row.value);
      if (row.daily_value) add(line, 'b', 'share', row.daily_value);
    });
  }
  customElements.define('larko-nutrition-label', class extends HTMLElement {
    connectedCallback() {
      this.textContent = '';
      for (var product of this.products) {
        var panel = add(this, 'section', 'panel');
        add(panel, 'h2', '', ${toScriptValue(TEXT.NUTRITION_FACTS)}).style.fontSize = this.config.titleFontSize;
        add(panel, 'div', 'audience', product.audience);
        addRows(panel, product.labels);
      }
    }
  });
})();`;

export const LABEL_STYLES = `
body { margin: 0; color: #000; font: 14px/1.3 Helvetica, Arial, sans-serif; overflow-wrap: anywhere }
larko-nutrition-label { display: grid; gap: 12px }
.panel { padding: 6px 10px 8px; border: 2px solid; background: #fff; font-size: 22px }
.panel > div { font-size: 14px }
h2 { margin: 0; font-weight: 900; letter-spacing: -0.02em }
.audience { padding-bottom: 4px; border-bottom: 8px solid }
.row { display: flex; gap: 0.35em; padding: 4px 0; border-top: 1px solid }
.row:last-child { border-bottom: 5px solid }
.name { font-weight: 700 }
.indented { padding-left: 18px }
.indented .name { font-weight: 400 }
.share { margin-left: auto; white-space: nowrap }
.panel > .head { justify-content: space-between; font-size: 17px; font-weight: 700 }
.panel > .daily { padding: 3px 0; border-top: 4px solid; font-size: 12px; font-weight: 700; text-align: right }`;
