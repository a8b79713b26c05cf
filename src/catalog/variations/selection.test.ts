/*
 * Checks the rules for choosing a variation on one small range of shirts. The functions take the
 * range and the current selection as arguments, so the cases share the range and need no setup.
 */
import type { VariationProduct } from '../../products/ProductRecord';
import {
  choose,
  firstMatch,
  initialSelection,
  isAvailable,
  missingKeys,
  type Range,
} from './selection';

const entry = (product_id: number, color: string, size: string, available = true) =>
  ({ product_id, color, size, available }) as VariationProduct;
/** Green is offered, but no shirt is green. */
const range: Range = {
  variationDimensions: [
    { component_type: 'color_image', key: 'color', title: 'Color', options: [] },
    { component_type: 'text', key: 'size', title: 'Size', options: [] },
  ],
  variationProducts: [
    entry(1, 'Red', 'S'),
    entry(2, 'Red', 'M'),
    entry(3, 'Blue', 'S', false),
    entry(4, 'Blue', 'L'),
    entry(5, 'Black', ''),
  ],
};

// Sizes depend on the colour, but colours don't depend on the size: L leaves Red open although no
// red L exists. Blue S can be chosen and seen even though it is marked as not available; only
// combinations that don't exist are ruled out.
test.each([
  [{}, ['Red', 'Blue'], ['S', 'M', 'L'], 1],
  [{ color: 'Red' }, ['Red', 'Blue'], ['S', 'M'], 1],
  [{ color: 'Blue' }, ['Red', 'Blue'], ['S', 'L'], 3],
  [{ size: 'L' }, ['Red', 'Blue'], ['S', 'M', 'L'], 4],
  [{ color: 'Red', size: 'M' }, ['Red', 'Blue'], ['S', 'M'], 2],
])('with %j one can choose %j and %j, and sees shirt %i', (selection, colors, sizes, id) => {
  expect([
    ['Red', 'Blue', 'Green'].filter((name) => isAvailable(range, selection, 'color', name)),
    ['S', 'M', 'L'].filter((name) => isAvailable(range, selection, 'size', name)),
    firstMatch(range, selection)?.product_id,
  ]).toEqual([colors, sizes, id]);
});

// A new colour keeps the size only if it comes in it: Blue has S but no M, so M is dropped.
// Without a colour the size stays.
test.each([
  [{ color: 'Red', size: 'S' }, 'Blue', { color: 'Blue', size: 'S' }],
  [{ color: 'Red', size: 'M' }, 'Blue', { color: 'Blue' }],
  [{ size: 'L' }, 'Red', { color: 'Red' }],
  [{ color: 'Red', size: 'M' }, undefined, { size: 'M' }],
])('from %j the colour %s leads to %j', (before, color, after) => {
  expect(choose(range, before, 'color', color)).toEqual(after);
});

test('a variation opens with its own colour and size, their parent with none', () => {
  expect([initialSelection(range, 4), initialSelection(range, 99)]).toEqual([
    { color: 'Blue', size: 'L' },
    {},
  ]);
});

// Black has an empty size, so once it is chosen no size is asked for.
test.each([
  [{}, ['color', 'size']],
  [{ color: 'Red' }, ['size']],
  [{ color: 'Black' }, []],
])('with %j chosen, %j are still asked for', (selection, missing) => {
  expect(missingKeys(range, selection)).toEqual(missing);
});
