import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { format } from '../../../src/text/format';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { FavoritesGroup } from '../records/offers';

test('groups are the customer’s own, show what a store sells, and the last one stays', async () => {
  startWorld({ products: { 10002: { not_sold_at: [2] } } });
  const ask = await askingAs('ben');
  const groups = async (storeId = 1) =>
    (await ask('GET', `${ENDPOINT.FAVORITES_GROUPS}?store_id=${storeId}`)).body.map(
      ({ title, products }: FavoritesGroup) =>
        [title, ...products.map(({ name, quantity }) => `${quantity} ${name}`)].join(', '),
    );
  const remove = (id: number) => ask('DELETE', format(ENDPOINT.FAVORITES_GROUPS_BY_ID, id));
  const { body: made } = await ask('POST', ENDPOINT.FAVORITES_GROUPS, {
    title: 'Lunch',
    products: [
      { id: 10001, quantity: 1 },
      { id: 10005, quantity: 0.5 },
    ],
  });
  const set = (id: number, quantity: number) =>
    ask('PUT', format(ENDPOINT.FAVORITES_PRODUCT_UPDATE, made.id, id), { quantity });

  await set(10001, 3);
  await set(10002, 1);
  await set(10005, 0);
  expect(await groups()).toEqual(['Favorites', 'Lunch, 3 Whole milk, 1 Oat milk']);
  expect(await groups(2)).toEqual(['Favorites', 'Lunch, 3 Whole milk']);
  expect((await remove(5001)).status).toBe(404);
  expect((await remove(5002)).status).toBe(200);
  expect((await remove(made.id)).status).toBe(422);
});
