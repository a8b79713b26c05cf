import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Product, Shelf } from '../records/catalogue';

test('products come in the order asked, as this customer sees them in this store', async () => {
  startWorld();
  const eli = await askingAs('eli');
  const read = async (store_id: number, product_ids: number[]) =>
    (await eli('POST', ENDPOINT.ZARVO_PRODUCTS, { store_id, product_ids })).body.hits;
  expect(await read(1, [10034, 10037, 1, 10022, 10020, 10127])).toMatchObject([
    { name: 'Tofu', for_you: true },
    { name: 'Dish soap', for_you: false, coupon_id: 'c-101' },
    { name: 'Granola', cpg_promotions: [{ category_id: 4001 }, { category_id: 4002 }] },
    { price: 8, on_sale: false, parent: { product_id: 10041, total_colors: 7 } },
  ]);
  const [soap, water] = await read(2, [10022, 10003]);
  expect(soap).not.toHaveProperty('coupon_id');
  expect(water).toMatchObject({ price: 1.98, sale_price: 0.99, on_sale: true, bogo: true });
});

test('the shelves under a product hold neither itself nor what is in the cart', async () => {
  startWorld();
  const dee = await askingAs('dee');
  const query = '?product_id=10001&cart_product_ids=10002,Dill,10013';
  const { shelves } = (await dee('GET', ENDPOINT.SHELVES_PDP + query)).body;
  expect(shelves.map(({ type }: Shelf) => type)).toEqual(['recommendations', 'product']);
  const ids = shelves.flatMap(({ items }: { items: Product[] }) => items.map(({ id }) => id));
  expect([10001, 10002, 10013, 10012].filter((id) => ids.includes(id))).toEqual([10012]);
});

test("the shelves under a product bring the product's own coupon", async () => {
  startWorld({ coupons: { 'c-101': { product_ids: [10022] } } });
  const dee = await askingAs('dee');
  const { shelves } = (await dee('GET', `${ENDPOINT.SHELVES_PDP}?product_id=10022`)).body;
  expect(shelves[0].metadata.coupons).toContainEqual(
    expect.objectContaining({ coupon_id: 'c-101' }),
  );
});
