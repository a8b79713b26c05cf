import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Cart } from '../records/catalogue';

const linesOf = ({ shopping_cart_lines }: Cart) =>
  shopping_cart_lines.map(({ product, qty, note }) => `${qty} ${product.name} ${note}`.trim());

test('lines rise and fall to three decimals, and keep their place and their note', async () => {
  startWorld();
  const dee = await askingAs('dee');
  const add = (product: object, qty: number, note = '') =>
    dee('POST', ENDPOINT.CART_ADD, { product, qty, note });
  const subtract = (product: object, qty: number) =>
    dee('DELETE', ENDPOINT.CART_SUBTRACT, { product, qty, note: 'Not this' });
  await add({ id: 10004 }, 0.4, 'Green ones');
  await add({ id: 10001, name: 'Dill', isCustomProduct: true }, 2);
  await add({ id: 10017 }, 1);
  await add({ id: 10004 }, 0.8);
  await subtract({ name: 'Dill' }, 1);
  const { body: cart } = await subtract({ id: 10001 }, 1);
  expect(linesOf(cart)).toEqual(['1.2 Bananas Green ones', '1 Dill', '1 Lager']);
  expect(cart).toMatchObject({ requested_subtotal: 9.1, is_alcohol: true });

  await subtract({ id: 10017 }, 5);
  const note = (product: object) =>
    dee('PATCH', ENDPOINT.CART_UPDATE, { product, note: '', qty: 9 });
  expect(linesOf((await note({ id: 10004 })).body)).toEqual(['1.2 Bananas', '1 Dill']);
  expect((await note({ id: 10017 })).status).toBe(404);
});

test.each([
  ['nothing', 10001, 0, 1, 422],
  ['more than the limit', 10008, 3, 1, 422],
  ['what is out of stock', 10010, 1, 1, 422],
  ['what is out of stock, but in the cart', 10011, 1, 1, 200],
  ['what is gone', 10037, 1, 1, 422],
  ['what only other stores sell', 10002, 1, 2, 422],
])('adding %s', async (_, id, qty, store, status) => {
  startWorld();
  const ana = await askingAs('ana');
  const sent = { product: { id }, qty };
  expect((await ana('POST', `${ENDPOINT.CART_ADD}?store_id=${store}`, sent)).status).toBe(status);
});

test('adding many at once passes over what cannot be had, and stops at limits', async () => {
  startWorld();
  const dee = await askingAs('dee');
  const products = [
    { id: 10008, qty: 5 },
    { id: 10010, qty: 1 },
    { id: 99999, qty: 1 },
    { id: 10001, qty: 0 },
    { id: 10002, name: 'Dill', qty: 1, note: 'Fresh' },
  ];
  const { body } = await dee('POST', ENDPOINT.CART_BULK_ADD, { products });
  expect(linesOf(body)).toEqual(['2 Ground coffee', '1 Dill Fresh']);
});

test('each store location has a cart and prices of its own', async () => {
  startWorld();
  const [ana, max] = [await askingAs('ana'), await askingAs('max')];
  const corner = '?store_id=2&store_location_id=201';
  const added = await ana('POST', ENDPOINT.CART_ADD + corner, { product: { id: 10001 }, qty: 1 });
  expect(added.body.requested_subtotal).toBe(3.85);
  await ana('DELETE', ENDPOINT.CART_EMPTY + corner);
  expect(linesOf((await ana('GET', ENDPOINT.CART + corner)).body)).toEqual([]);
  expect((await ana('GET', ENDPOINT.CART)).body.requested_subtotal).toBe(25);
  // He picks up: his cart is that of the pickup location.
  expect(linesOf((await max('GET', ENDPOINT.CART)).body)).toContain('1 Red wine');
});
