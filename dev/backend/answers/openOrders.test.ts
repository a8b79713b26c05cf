import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import { HOUR, instantIn } from '../instant';
import { advanceOrder } from '../orders/advanceOrder';
import type { Order } from '../records/orders';

const MILK = 10001;
const BANANAS = 10004;
const CORN_FLAKES = 10019;
const LAGER = 10017;
const some = (id: number, qty: number) => ({ id, qty });
const linesOf = ({ order_lines }: Order) =>
  order_lines.map((line) => [line.id, line.name, line.requested_qty, line.notes]);

async function start() {
  const world = startWorld();
  const ask = await askingAs('ana');
  const add = (id: number, ...products: object[]) =>
    ask('POST', format(ENDPOINT.ADD_TO_ORDER, id), { products });
  const replace = (id: number, ...products: object[]) =>
    ask('PATCH', format(ENDPOINT.ORDERS_PATCH_ORDER, id), { products });

  /** Paid with a pass, all her credits, and from 50 dollars on with her promotion. */
  async function place(...products: ReturnType<typeof some>[]): Promise<Order> {
    const { time_slots } = (await ask('GET', ENDPOINT.DELIVERY_WINDOWS)).body;
    const order_lines = products.map(({ id, qty }) => ({
      requested_product_id: id,
      requested_qty: qty,
    }));
    const { time_slot_id } = time_slots.at(-1);
    const sent = { customer_address_id: 2001, credit_card_id: 901, time_slot_id, order_lines };
    return (await ask('POST', ENDPOINT.COMPLETE_NEW_ORDER, sent)).body;
  }
  const ana = world.customers[1001]!;
  const wallet = () => ({
    passes: ana.passes!.balance,
    credits: ana.credits!.reduce((sum, credit) => sum + credit.amount_remaining, 0),
    usedPromotions: ana.used_promotions,
  });
  return { world, ana, ask, add, replace, place, wallet };
}

test('a whole list keeps the lines that it names, with their ids, and drops the others', async () => {
  const { add, replace, wallet } = await start();
  const before = wallet();
  await add(100219, { id: 10004, qty: 0.4 });
  const { body } = await replace(
    100219,
    { name: 'A big bunch of basil', qty: 2 },
    { id: 10004, qty: 1.6, note: 'Green' },
    some(10002, 1),
  );
  expect(linesOf(body)).toEqual([
    [7, 'A big bunch of basil', 2, ''],
    [3, 'Bananas', 1.6, 'Green'],
    [9, 'Oat milk', 1, ''],
  ]);
  // 3.80, the fee, the tip and the tax.
  expect(body.total).toBe(18.88);
  expect(wallet()).toEqual(before);
});

test.each([
  ['add', 100214, [some(MILK, 1)], 'no longer be changed'],
  ['add', 100215, [some(10025, 1), some(10010, 1)], 'out of stock'],
  ['add', 100216, [some(10008, 2)], 'limited to 2'],
  ['add', 100219, [some(LAGER, 1)], 'accept the terms for alcohol'],
  ['add', 100211, [{ ...some(LAGER, 1), alcohol_terms_accepted: true }], 'for pickup'],
  ['replace', 100216, [some(10008, 3)], 'limited to 2'],
  ['replace', 100215, [some(10025, 0)], 'above 0'],
  ['replace', 100215, [], 'Cancel it instead'],
] as const)('%s on %d with %j is refused and changes nothing', async (edit, id, sent, words) => {
  const shop = await start();
  shop.ana.features.allow_alcohol_pickup = false;
  const before = JSON.stringify(shop.world.orders[id]);
  const { status, body } = await shop[edit](id, ...sent);
  expect([status, body.error.message]).toEqual([422, expect.stringContaining(words)]);
  expect(JSON.stringify(shop.world.orders[id])).toBe(before);
});

test('an order that shrinks and grows again costs what it did, and cancelling gives all back', async () => {
  const { ask, replace, place, wallet } = await start();
  const before = wallet();
  const { id, display_values } = await place(some(MILK, 15));
  expect(wallet()).toEqual({ passes: 2, credits: 5, usedPromotions: [301] });
  expect((await replace(id, some(MILK, 1))).body.total).toBe(0);
  expect((await replace(id, some(MILK, 15))).body.display_values).toEqual(display_values);

  expect((await ask('PATCH', format(ENDPOINT.ORDERS_CANCEL, id))).body.status).toBe('cancelled');
  expect(wallet()).toEqual(before);
});

test('what an order no longer needs returns once it is shopped', async () => {
  const { world, replace, place, wallet } = await start();
  const { id } = await place(some(MILK, 15));
  await replace(id, some(MILK, 1));
  advanceOrder(world, id, 'processed');
  expect(wallet()).toEqual({ passes: 2, credits: 14, usedPromotions: [] });
});

test('a promotion that ends before the order is shopped still counts for it', async () => {
  const { world, place } = await start();
  const { id, total } = await place(some(MILK, 15));
  world.promotions[301]!.valid_through = instantIn(-HOUR);
  advanceOrder(world, id, 'processed');
  expect(world.orders[id]!.total).toBe(total);
});

test('whole packs stand in for a weighed product, and a hidden purchase stays hidden', async () => {
  const { world, ana, place } = await start();
  const { id } = await place(some(BANANAS, 1.2));
  world.products[BANANAS]!.oos = true;
  ana.backups![101]![BANANAS] = MILK;
  ana.purchases = [{ product_id: CORN_FLAKES }, { product_id: MILK, hidden: true }];
  advanceOrder(world, id, 'delivered');
  expect(world.orders[id]!.order_lines[0]).toMatchObject({ actual_qty: 2, actual_total: 7 });
  expect(ana.purchases[0]).toEqual({ product_id: MILK, hidden: true });
});

test('the shopper takes backups, and a delivery leaves purchases and earned credit', async () => {
  const { world, ana, place } = await start();
  const [withBackup, withoutAny, leftToShopper] = [10013, 10015, 10012];
  const { id } = await place(
    ...[withBackup, withoutAny, leftToShopper].map((product) => some(product, 1)),
    some(CORN_FLAKES, 6),
  );
  for (const product of [withBackup, withoutAny, leftToShopper])
    world.products[product]!.oos = true;
  advanceOrder(world, id, 'delivered');

  const { order_lines: lines, display_values } = world.orders[id]!;
  expect(lines.map((line) => [line.substituted, line.not_found])).toEqual([
    [true, false],
    [false, true],
    [true, false],
    [false, false],
  ]);
  expect(lines[0]!.actual_product!.id).toBe(ana.backups![101]![withBackup]);
  const subtotal = lines.reduce((sum, line) => sum + (line.actual_total ?? 0), 0);
  expect(display_values[0]!.value).toBe(`$${subtotal.toFixed(2)}`);
  expect(ana.purchases![2]).toEqual({ product_id: CORN_FLAKES });
  expect(ana.credits!.at(-1)).toMatchObject({ amount_remaining: 5 });
});

test('a tip changes the total by its difference, until it is closed', async () => {
  const { world, ask } = await start();
  const tip = (id: number) => ask('PATCH', format(ENDPOINT.OPEN_ORDER_UPDATE_TIP, id), { tip: 8 });
  const { total } = world.orders[100219]!;
  const { body } = await tip(100219);
  expect(body.total).toBeCloseTo(total + 3);
  expect(body.display_values.at(-1).value).toBe(`$${body.total.toFixed(2)}`);
  expect([(await tip(100216)).status, (await tip(100208)).status]).toEqual([405, 405]);
});
