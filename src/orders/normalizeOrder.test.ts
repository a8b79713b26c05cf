import { normalizeOrder } from './normalizeOrder';
import { getOrderLabel } from './record/getOrderLabel';
import { orderLineKey, toOpenOrderLines } from './record/openOrderLines';
import type { ServerOrder, ServerOrderLine } from './ServerOrder';

const almonds = {
  id: 7,
  product_id: 7,
  name: 'Almonds',
  product_type: 'by weight',
  unit_weight: 0.25,
  image_url: 'almonds.png',
};
const line = (fields: Partial<ServerOrderLine> = {}): ServerOrderLine => ({
  id: 1,
  name: 'Almonds',
  notes: 'Unsalted',
  requested_product: almonds,
  requested_product_type: 'Product',
  requested_qty: 0.75,
  actual_product: null,
  actual_qty: null,
  ...fields,
});
const wish = line({
  requested_product: { id: 7, description: 'Basil' },
  requested_product_type: 'CustomProduct',
  requested_qty: 1,
});
const linesOf = (...order_lines: ServerOrderLine[]) =>
  normalizeOrder({ id: 5, order_lines }).order_lines!;
const noonOf = (day: number) => new Date(2024, 2, day, 12).toISOString();

test.each<[Partial<ServerOrder>, string]>([
  [{ status: 'cancelled', created_at: noonOf(5) }, 'Canceled Mar 5, 2024'],
  [{ status: 'cancelled', created_at: noonOf(5), cancelled_at: noonOf(7) }, 'Canceled Mar 7, 2024'],
  [{ status: 'returned', shop_only: true, created_at: null }, 'Canceled Mar 6, 2024'],
  [{ status: 'delivered', delivered_at: noonOf(17) }, 'Delivered Mar 17, 2024'],
  [{ status: 'delivered', shop_only: true, delivered_at: null }, 'Picked up '],
  [{ status: 'ready for pickup', shop_only: true }, 'Pickup Today, 3-5pm'],
  [{ status: 'creating by admin' }, 'Arriving Today, 3-5pm'],
])('the order %j is listed as %j', (fields, label) => {
  const order = { id: 5, time_start: noonOf(6), time_window: 'Today, 3-5pm', ...fields };
  expect(getOrderLabel(order)).toBe(label);
});

test('what the server leaves out or sends as null is made up from the lines and the store', () => {
  const store = { store_id: 1, store_location_id: 2, metro_id: 3, circular_image_url: 'logo.png' };
  const bought = line({ actual_product: { id: 8, image_url: 'pecans.png' }, actual_qty: 1 });
  const order_lines = [line(), bought, wish];
  const sent = { id: 5, item_count: 0, driver: null, image_urls: null, store, order_lines };
  const order = normalizeOrder(sent);
  expect(order).toMatchObject({
    item_count: 3,
    circular_image_url: 'logo.png',
    imageUrls: ['almonds.png', 'pecans.png', ''],
  });
  expect(order.driver).toEqual({});
  expect(order.order_lines).toMatchObject([
    { requested_product: { id: 7, quantity: 0.75, note: 'Unsalted' }, actual_product: undefined },
    { actual_product: { id: 8, quantity: 1, note: 'Unsalted' } },
    { requested_product: { id: 7, name: 'Basil', type: 'CustomProduct', isCustomProduct: true } },
  ]);
  expect(normalizeOrder(order)).toMatchObject(order);
});

test.each([
  [null, undefined],
  [-1, undefined],
  [0, 0],
  ['1.25', 1.25],
])('a shopped quantity of %j is %j', (actual_qty, expected) => {
  expect(linesOf(line({ actual_qty }))[0]!.actual_qty).toBe(expected);
});

test.each([
  [null, 0],
  [3.49, 3.49],
  ['$1,003.49', 1003.49],
])('a line for %j costs %d dollars', (actual_total, expected) => {
  expect(linesOf(line({ actual_total }))[0]!.actual_total).toBe(expected);
});

test('controls see the sum of two lines of a product, and a special request by its text alone', () => {
  const lines = toOpenOrderLines(
    linesOf(
      wish,
      line({ requested_qty: 0.1 }),
      line({ id: 2, requested_qty: 0.2, notes: 'Whole' }),
      line({ requested_product: { ...almonds, product_id: 9 }, requested_qty: 0 }),
    ),
  );
  expect(Object.keys(lines)).toHaveLength(2);
  expect(lines[orderLineKey({ id: 7, type: 'by weight' })]).toMatchObject({
    id: 2,
    requested_qty: 0.3,
    requested_product: { quantity: 0.3, normalizedQuantity: 0.3, note: 'Whole' },
  });
  expect(lines[orderLineKey({ id: 99, description: 'Basil' })]?.requested_qty).toBe(1);
});
