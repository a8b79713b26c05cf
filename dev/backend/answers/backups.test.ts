import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { ask, signInAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';

const at = (store_location_id: number, product_id?: number) => ({
  store_id: 1,
  store_location_id,
  product_id,
});

test('a backup is kept for its location until it is deleted, and every product asked for is answered', async () => {
  startWorld();
  const { access_token: token } = await signInAs('ana');
  const product_ids = [10012, 10013, 10014, 10015];
  const stored = async (location: number) =>
    (await ask('POST', ENDPOINT.PREFERENCES, token, { ...at(location), product_ids })).body;

  await ask('PUT', ENDPOINT.PREFERENCE, token, {
    product: at(102, 10012),
    substitute: at(102, 10002),
  });
  expect(await stored(102)).toMatchObject({ 10012: [{ id: 10002 }], 10013: [] });
  expect(await stored(101)).toMatchObject({
    10012: [],
    10013: [{ isAvailable: true }],
    10014: [{ isAvailable: false }],
    10015: [{ do_not_sub: true }],
  });
  await ask('DELETE', ENDPOINT.PREFERENCE, token, at(102, 10012));
  expect((await stored(102))[10012]).toEqual([]);
});
