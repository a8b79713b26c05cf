import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { ask, signInAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

const AT_HOME = { default_shopping_address_id: 2001, order_delivery_type: 'standard' };
const PICKED_UP = { default_shopping_address_id: 2001, order_delivery_type: 'pickup' };

async function startAsAna() {
  startWorld();
  const { access_token } = await signInAs('ana');
  return {
    choose: (choice: object, id = 1001) =>
      ask('PATCH', format(ENDPOINT.GROCERY_STORE, id), access_token, choice),
    change: (lines: object) =>
      ask('PATCH', format(ENDPOINT.CUSTOMER_ADDRESS, 2001), access_token, lines),
  };
}

test('a pickup place is kept with the address, the customer keeps the store’s delivery location', async () => {
  const { choose, change } = await startAsAna();
  const choice = { ...PICKED_UP, store_id: 1, pickup_store_location_id: 103 };
  const before = (await change({})).body;
  expect((await choose(choice)).body).toMatchObject({
    order_delivery_type: 'pickup',
    store_location_id: 101,
    metro_id: 71,
  });
  const { order_delivery_type: _, pickup_store_location_id: __, ...stale } = before;
  expect((await change({ ...stale, store_id: 2, street2: 'Floor 2' })).body).toMatchObject({
    street2: 'Floor 2',
    store_id: 1,
    order_delivery_type: 'pickup',
    pickup_store_location_id: 103,
  });
  expect((await choose({ ...AT_HOME, store_id: 3 })).body).toMatchObject({
    order_delivery_type: 'standard',
    features: { show_larger_time_window: true, allow_alcohol_pickup: true },
  });
  expect((await change({})).body.pickup_store_location_id).toBeNull();
});

test.each([
  ['does not deliver there', { ...AT_HOME, store_id: 4 }, 422],
  ['has no such pickup place', { ...PICKED_UP, store_id: 2, pickup_store_location_id: 102 }, 422],
  ['is chosen for an address of Ben', { store_id: 1, default_shopping_address_id: 2004 }, 404],
])('a store that %s is refused', async (_, choice, status) => {
  const { choose } = await startAsAna();
  expect((await choose(choice)).status).toBe(status);
});

test.each([
  [{ zip_code: '10001' }, { zip_code: ['is not served yet'] }],
  [{ city: ' ' }, { city: ['can’t be blank'] }],
])('an address with %j is refused', async (lines, errors) => {
  const { change } = await startAsAna();
  expect(await change(lines)).toEqual({ status: 422, body: { errors } });
});
