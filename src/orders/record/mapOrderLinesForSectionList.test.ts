import type { OrderLineRecord } from '../OrderRecord';
import { mapOrderLinesForSectionList } from './mapOrderLinesForSectionList';

const line = (id: number, actual: number | null, flags?: Partial<OrderLineRecord>) =>
  ({
    id,
    requested_product: { id },
    actual_product: actual ? { id: actual } : undefined,
    ...flags,
  }) as OrderLineRecord;
const order_lines = [
  line(1, 1),
  line(2, 20, { substituted: true }),
  line(3, null, { not_found: true }),
  line(4, 40, { substituted: true, not_found: true }),
  line(5, null),
];
const ALL = [1, 2, 3, 4, 5];

test.each([
  ['delivered', false, [[1, 5], [2, 4], [3, 4], []]],
  ['cancelled', false, [[], [], [], ALL]],
  ['returned', false, [[], [], [], ALL]],
  ['shopping', false, [[], [], [], []]],
  ['delivered', true, [[1, 3], [4], [2, 5], []]],
  ['shopping', true, [[], [], [2, 5], [1, 3, 4]]],
])('the lines of a %s order, to be ordered again: %s', (status, forActionSheet, ids) => {
  const sections = mapOrderLinesForSectionList({
    order: { status, order_lines },
    productsToDisable: [20, 4, 5, undefined],
    forActionSheet,
  });
  expect(sections.map(({ data }) => data.map(({ id }) => id))).toEqual(ids);
  const disabled = sections.flatMap(({ data }) => data.filter(({ disableAdd }) => disableAdd));
  expect(disabled.map(({ id }) => id)).toEqual(forActionSheet ? [2, 5] : []);
});

test('a special request is not taken for the product of its id that is gone', () => {
  const request = { requested_product: { id: 5, isCustomProduct: true } } as OrderLineRecord;
  const [first] = mapOrderLinesForSectionList({
    order: { status: 'delivered', order_lines: [request] },
    productsToDisable: [5],
    forActionSheet: true,
  });
  expect(first?.data).toEqual([request]);
});

test('what was picked up is called so, and an order without lines has no sections', () => {
  const [first] = mapOrderLinesForSectionList({ order: { shop_only: true, order_lines } });
  expect(first?.title).toBe('Picked up');
  expect(mapOrderLinesForSectionList({ order: { order_lines: [] } })).toEqual([]);
});
