import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import { isAlcohol } from '../shop/isAlcohol';

const at = (store_location_id: number, product_id?: number) => ({
  store_id: 1,
  store_location_id,
  product_id,
});

test('a backup is kept for its location until it is deleted, and every product asked for is answered', async () => {
  startWorld();
  const ask = await askingAs('ana');
  const product_ids = [10012, 10013, 10014, 10015];
  const stored = async (location: number) =>
    (await ask('POST', ENDPOINT.PREFERENCES, { ...at(location), product_ids })).body;

  await ask('PUT', ENDPOINT.PREFERENCE, { product: at(102, 10012), substitute: at(102, 10002) });
  expect(await stored(102)).toMatchObject({ 10012: [{ id: 10002 }], 10013: [] });
  expect(await stored(101)).toMatchObject({
    10012: [],
    10013: [{ isAvailable: true }],
    10014: [{ isAvailable: false }],
    10015: [{ do_not_sub: true }],
  });
  await ask('DELETE', ENDPOINT.PREFERENCE, at(102, 10012));
  expect((await stored(102))[10012]).toEqual([]);
});

test.each([
  ['milk', 10001, 3, 0],
  ['Greek yogurt', 10012, 3, 1],
  ['lentils', 10036, 0, 0],
])('the suggestions for %s', async (_, id, each, alcoholic) => {
  startWorld();
  const ask = await askingAs('ben');
  const { body } = await ask('GET', `${ENDPOINT.SUBSTITUTIONS}?product_id=${id}`);
  const all = [...body.personalized, ...body.generic];
  expect([body.personalized.length, body.generic.length]).toEqual([each, each]);
  expect(all.filter(isAlcohol)).toHaveLength(alcoholic);
  expect(all.filter((one) => one.id === id || one.oos)).toEqual([]);
});
