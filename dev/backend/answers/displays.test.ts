import { ENDPOINT } from '../../../src/net/ENDPOINT';
import { askingAs } from '../../../test/askBackEnd';
import { startWorld } from '../../../test/backEnd';
import type { Shelf } from '../records/catalogue';
import type { Promotion } from '../records/offers';

const LANDING_PAGE = `${ENDPOINT.SEASONAL_LANDING_PAGE}?landing_page_type=seasonal&landing_page_slug=`;

async function shelvesOf(name: string, url: string): Promise<Shelf[]> {
  return (await (await askingAs(name))('GET', url)).body.shelves;
}

test.each([
  ['ana', 'SHELVES_SAVINGS', 1, 'category_savings, buy_again_savings, coupons, campaign_promos'],
  ['cleo', 'SHELVES_SAVINGS', 1, 'category_savings, coupons, campaign_promos'],
  ['ana', 'SHELVES_SAVINGS', 5, ''],
  ['ana', 'SHELVES_HOME', 2, 'popular categories, buy again, on sale, category, recommendations'],
  ['cleo', 'SHELVES_HOME', 5, 'popular categories, category, recommendations'],
] as const)('%s gets as %s of store %i: %s', async (name, key, store, types) => {
  startWorld();
  const shelves = await shelvesOf(name, `${ENDPOINT[key]}?store_id=${store}`);
  expect(shelves.map(({ type }) => type).join(', ')).toBe(types);
});

test('every promotion, brand and hero leads to products', async () => {
  startWorld();
  const ana = await askingAs('ana');
  const shelves = [
    ...(await shelvesOf('ana', ENDPOINT.SHELVES_HOME)),
    ...(await shelvesOf('ana', `${LANDING_PAGE}summer`)),
  ];
  const targets = shelves.flatMap(({ type, items, metadata }) => {
    if (/^hero_(categories|products)/.test(type)) return metadata.promotion_category_id;
    if (!/brands|promotions|jumbo/.test(type)) return [];
    return items.map(
      (item: Partial<Promotion & { id: number }>) => item.promotion_params?.category_id ?? item.id,
    );
  });
  expect(targets).toEqual(expect.arrayContaining([4001, 4101, 4201]));
  for (const promotion_category_id of new Set(targets)) {
    const { total_hits } = (await ana('POST', ENDPOINT.SEARCH, { promotion_category_id })).body;
    expect(total_hits).toBeGreaterThan(3);
    expect(total_hits).toBeLessThan(20);
  }
  expect((await ana('GET', `${LANDING_PAGE}winter`)).status).toBe(404);
});

test.each([
  ['ana', '1', '101', '301 0.5, 304 0.25, 305 0, 306 0, 307 1'],
  ['ana', '1', '102', '301 0, 304 0, 305 0, 306 0, 307 1'],
  ['dee', '1', '101', '304 0, 305 0, 306 0, 307 1'],
  ['ana', '2', '201', ''],
])(
  'the promotions of %s at store %s, location %s: %s',
  async (...[name, store_id, store_location_id, expected]) => {
    startWorld();
    const context = { order_context: { store_id, store_location_id } };
    const { body } = await (
      await askingAs(name)
    )('POST', ENDPOINT.AVAILABLE_PROMOTIONS, { context });
    const told = body.promotions.map(
      (one: Promotion) => `${one.promotion_id} ${one.thresholds[0]!.progress}`,
    );
    expect(told.join(', ')).toBe(expected);
  },
);
