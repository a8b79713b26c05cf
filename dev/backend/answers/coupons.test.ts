import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Coupon } from '../records/offers';

const progressOf = (coupons: Coupon[]) =>
  coupons.map(
    (one) =>
      `${one.coupon_id} ${one.qualified_product_ids_in_order.length} ${one.completion_percent}%`,
  );

test('progress counts pieces, of any colour and size, and a weighed line once', async () => {
  const cart = [
    { product_id: 10004, qty: 1.2, note: '' },
    { product_id: 10005, qty: 2.5, note: '' },
    { product_id: 10022, qty: 2, note: '' },
    { product_id: 10101, qty: 1, note: '' },
    { product_id: 10106, qty: 1, note: '' },
  ];
  startWorld({ customers: { 1001: { carts: { 101: cart } } } });
  const ana = await askingAs('ana');
  const { savings } = (await ana('POST', ENDPOINT.COUPONS_CALCULATE)).body;
  expect(progressOf(savings.clipped_coupons)).toEqual(['c-102 0 0%', 'c-103 0 0%']);
  expect(progressOf(savings.unclipped_coupons)).toEqual([
    'c-101 2 100%',
    'c-109 3 60%',
    'c-110 2 100%',
    'c-111 1 100%',
  ]);
});

test('an empty cart has no coupons, an own order has those of its lines', async () => {
  startWorld({ customers: { 1001: { carts: null } } });
  const [ana, dee] = [await askingAs('ana'), await askingAs('dee')];
  const forOrder = `${ENDPOINT.COUPONS_CALCULATE}?order_id=100219`;
  expect((await ana('POST', ENDPOINT.COUPONS_CALCULATE)).body.savings.clipped_coupons).toEqual([]);
  const { savings } = (await ana('POST', forOrder)).body;
  expect(progressOf(savings.clipped_coupons)).toContain('c-102 2 100%');
  expect((await dee('POST', forOrder)).status).toBe(404);
});

test.each([
  ['c-101', 1, 200],
  ['c-101', 2, 422],
  ['c-107', 1, 422],
  ['c-999', 1, 422],
])('clipping %s at store %i is answered with %i', async (id, store, status) => {
  const world = startWorld();
  const dee = await askingAs('dee');
  const answer = await dee('POST', `${ENDPOINT.COUPONS_CLIP}?coupon_id=${id}&store_id=${store}`);
  expect(answer.status).toBe(status);
  const clipped = Object.keys(world.customers[1004]!.clipped_coupons ?? {});
  expect(clipped).toEqual(status === 200 ? [id] : []);
});

test('a clip lowers the price of orders that can still be changed, and of no others', async () => {
  const world = startWorld();
  const totals = () => Object.values(world.orders).map(({ id, total }) => [id, total] as const);
  const before = new Map(totals());
  const ana = await askingAs('ana');
  await ana('POST', `${ENDPOINT.COUPONS_CLIP}?coupon_id=c-104`);
  const saved = totals().flatMap(([id, total]) =>
    total === before.get(id) ? [] : [[id, (before.get(id)! - total).toFixed(2)]],
  );
  expect(saved).toEqual([[100215, '0.51']]);

  // The same clip again prices nothing anew, though another coupon has gone since.
  const after = totals();
  delete world.customers[1001]!.clipped_coupons!['c-102'];
  await ana('POST', `${ENDPOINT.COUPONS_CLIP}?coupon_id=c-104`);
  expect(totals()).toEqual(after);
});

test('the gallery comes in pages, each for the key of the one before', async () => {
  startWorld();
  const ana = await askingAs('ana');
  const read = (sent: object) => ana('POST', ENDPOINT.COUPONS_SEARCH, { coupon_size: 15, ...sent });
  const ids = new Set<string>();
  let coupon_after_key: string | undefined;
  for (const page of [1, 2, 3]) {
    const { body } = await read({ page, coupon_after_key });
    for (const { coupon_id } of body.coupons) ids.add(coupon_id);
    ({ coupon_after_key } = body);
  }
  expect(ids.size).toBe(40);
  expect((await read({ page: 2 })).status).toBe(422);

  const { facets, total_coupons } = (await read({ page: 1, category_id: 15 })).body;
  expect(facets[0].items).toContainEqual(
    expect.objectContaining({ name: 'Pantry', count: total_coupons }),
  );
});

test('the barcodes of a coupon find those of its products that the store sells', async () => {
  const world = startWorld();
  const ana = await askingAs('ana');
  const [gone, ...sold] = world.coupons['c-103']!.product_ids;
  world.products[gone!]!.not_sold_at = [1];
  const { clipped_coupons } = (await ana('POST', `${ENDPOINT.COUPONS_CLIP}?coupon_id=c-103`)).body;
  const barcodes = clipped_coupons[0].items_upc12.map((value: string) => ({ value }));
  const { hits } = (await ana('POST', ENDPOINT.BARCODE_BULK_SEARCH, { barcodes })).body;
  expect(hits).toMatchObject(sold.map((id) => ({ product: { id } })));
});
