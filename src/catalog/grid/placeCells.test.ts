/*
 * Checks placeCells by drawing its cells as a line of text and comparing that with the expected
 * one. Each case gives the columns, the number of products, and the endcaps and bundles to place
 * among them. Products are numbered from 1 and drawn as their number, so a wrong order, gap or
 * pointer shows in the string.
 */
import type { ProductRecord } from '../../products/ProductRecord';
import type { BundleRecord, EndcapRecord } from '../SearchResult';
import type { GridCell } from './GridCell';
import { placeCells } from './placeCells';

/**
 * The key equals the id, as placeCells finds a bundle's anchor by key. The cast stands in for the
 * fields that placing does not read.
 */
const product = (id: number) => ({ id, key: id }) as ProductRecord;
/**
 * The id follows the position unless a case gives one, which the case about repeated endcaps
 * needs.
 */
const endcap = (slotPosition: number, slotSize: number, id = slotPosition) =>
  ({ id, slotPosition, slotSize }) as EndcapRecord;
/**
 * The anchor is a new object with the same key as the listed product, so comparing objects would
 * find no match.
 */
const bundle = (anchor: number) => ({ id: anchor, anchorProduct: product(anchor) }) as BundleRecord;

/** A bundle is B, with ^ on the side of its pointer and | where it lies at an edge. */
function draw(cell: GridCell) {
  if (cell.type === 'PRODUCT') return cell.data.id;
  // The cells behind a wide one are drawn as a dash: "E -" is an endcap two columns wide.
  if (cell.type !== 'BUNDLE') return cell.type === 'ENDCAP' ? 'E' : '-';
  const { cutoutLocation, flushLeft, flushRight } = cell.data;
  return `${flushLeft ? '|' : ''}${cutoutLocation === 'top-left' ? '^B' : 'B^'}${flushRight ? '|' : ''}`;
}

/**
 * Four columns, six products and a bundle on product 3: the anchor has index 2, so the bundle
 * belongs at index 6. Products 4 to 6 fill the gap, and it covers the last two columns, which
 * makes it flush on the right: "1 2 3 4 / 5 6 ^B| -".
 */
type Case = [
  what: string,
  columns: number,
  products: number,
  endcaps: EndcapRecord[],
  bundles: BundleRecord[],
  rows: string,
];
// prettier-ignore
const CASES: Case[] = [
  ['an endcap at the start of a row', 2, 6, [endcap(4, 2)], [], '1 2 / 3 4 / E - / 5 6'],
  ['an endcap that still fits its row', 3, 4, [endcap(1, 2)], [], '1 E - / 2 3 4'],
  ['products fill the gap before an endcap', 3, 7, [endcap(4, 3)], [], '1 2 3 / 4 5 6 / E - - / 7'],
  ['an endcap is no wider than a row', 3, 4, [endcap(2, 5)], [], '1 2 3 / E - - / 4'],
  ['too few products for the gap', 3, 5, [endcap(4, 3)], [], '1 2 3 / 4 5'],
  ['an endcap after the last product, none beyond', 2, 2, [endcap(2, 2), endcap(9, 1)], [], '1 2 / E -'],
  ['one endcap for a position, each id once', 2, 4, [endcap(0, 1, 7), endcap(0, 2, 8), endcap(2, 2, 7)], [], 'E 1 / 2 3 / 4'],
  ['endcaps without a whole width', 2, 3, [endcap(0, 0), endcap(1, 1.5), endcap(2, undefined as never)], [], '1 2 / 3'],
  ['an anchor on the left of a phone', 2, 5, [], [bundle(1)], '1 2 / |^B| - / 3 4 / 5'],
  ['an anchor on the right of a phone', 2, 3, [], [bundle(2)], '1 2 / |B^| - / 3'],
  ['an anchor in the second column', 4, 6, [], [bundle(2)], '1 2 3 4 / |B^ - 5 6'],
  ['an anchor in the last column but one', 4, 6, [], [bundle(3)], '1 2 3 4 / 5 6 ^B| -'],
  ['an anchor in the last column', 4, 6, [], [bundle(4)], '1 2 3 4 / 5 6 B^| -'],
  ['an anchor in the middle', 5, 8, [], [bundle(3)], '1 2 3 4 5 / 6 7 ^B - 8'],
  ['too few products to reach the next row', 4, 5, [], [bundle(3)], '1 2 3 4 / 5'],
  ['fillers and the two after a bundle anchor nothing', 2, 6, [], [1, 1, 2, 4, 6].map(bundle), '1 2 / |^B| - / 3 4 / 5 6 / |B^| -'],
  ['an endcap waits for the two after a bundle', 2, 5, [endcap(4, 2)], [bundle(1)], '1 2 / |^B| - / 3 4 / E - / 5'],
];

test.each(CASES)('%s', (_, columns, count, endcaps, bundles, rows) => {
  const products = Array.from({ length: count }, (__, index) => product(index + 1));
  // A slash goes before the first cell of each row but the first: with two columns, before the
  // cells 2, 4 and so on.
  const drawn = placeCells({ products, endcaps, bundles }, columns).map(
    (cell, index) => `${index > 0 && index % columns === 0 ? '/ ' : ''}${draw(cell)}`,
  );
  expect(drawn.join(' ')).toBe(rows);
});
