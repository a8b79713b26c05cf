import { createWorld } from '../createWorld';
import { productRecord } from './productRecord';
import { promotionRecord, promotionsFor } from './promotionRecord';

const world = createWorld();
const shopping = (id: number, store_id = 1) => ({
  customer: world.customers[id]!,
  store_id,
  store_location_id: store_id * 100 + 1,
});

test.each([
  ['everything but alcohol counts', 301, [10101, 10016], 0.3, 3500],
  ['only its own products count', 305, [10020, 10101], 0.22, 1950],
  ['progress ends at 1', 301, [10101, 10102, 10103, 10104], 1, 0],
  ['nothing is needed', 303, [], 1, 0],
])('%s for promotion %i', (_, id, ids, progress, remaining_amount) => {
  const lines = ids.map((one) => ({ product: productRecord(world, shopping(1001), one), qty: 1 }));
  const record = promotionRecord(world.promotions[id]!, lines);
  expect(record.thresholds).toMatchObject([{ progress, remaining_amount }]);
});

test.each([
  [1001, 1, [301, 304, 305, 306, 307]],
  [1004, 1, [304, 305, 306, 307]],
  [1001, 2, []],
])('customer %i at store %i has the promotions %j', (customer, store, ids) => {
  const promotions = promotionsFor(world, shopping(customer, store));
  expect(promotions.map(({ promotion_id }) => promotion_id)).toEqual(ids);
});

test('who has become a member is no longer offered what the others are', () => {
  const uma = shopping(1021);
  const { subscription } = world.customers[1005]!;
  const asMember = { ...uma, customer: { ...uma.customer, subscription } };
  const isOffered = (shop: typeof uma) =>
    promotionsFor(world, shop).some(({ promotion_id }) => promotion_id === 303);
  expect([uma, asMember].map(isOffered)).toEqual([true, false]);
});
