import { ENDPOINT } from '../../../../src/net/ENDPOINT';
import { askingAs } from '../../../../test/askBackEnd';
import { startWorld } from '../../../../test/backEnd';
import { countNamed } from '../../../../test/countNamed';
import type { Facet, Product } from '../../records/catalogue';

const MILKS = countNamed(/milk/i);
const FACETS = ['brand_name', 'active_deals', 'h1categories', 'h2categories'];
const namesOf = (items: { name: string }[]) => items.map(({ name }) => name);

async function searching() {
  startWorld();
  const ana = await askingAs('ana');
  return async (sent: object) => {
    const { body } = await ana('POST', ENDPOINT.SEARCH, { facets: FACETS, ...sent });
    const facets = body.facets.map(({ facet, items }: Facet) => [facet, items]);
    return { ...body, facets: Object.fromEntries(facets) };
  };
}

test.each([
  [{ query: 'MILK' }, MILKS, 'Whole milk'],
  [{ query: 'salt & pepper' }, 3, 'Salt & pepper grinder'],
  [{ query: 'tea' }, 5, 'Tea'],
  [{ query: "barn sheep's" }, 1, 'Sheep’s milk yogurt'],
  [{ query: 't-shirt' }, 1, 'Cotton T-shirt'],
  [{ query: 'old cereal' }, 0, undefined],
  [{ query: 'party' }, 32, undefined], // on shelves
  [{ query: 'constructor' }, 0, undefined],
  [{ query: 'milk', brands: ['Sunrise', 'Hill Roast'] }, 5, 'Coffee milk'],
  [{ query: 'milk', active_deals: true }, 4, 'Oat milk'],
  [{ query: 'milk', category_id: 177 }, 4, 'Oat milk'],
  [{ query: 'milk', category_name: 'New this week' }, MILKS, 'Whole milk'],
  [{ category_id: 110103, promotion_category_id: 110103 }, 2, 'Navel oranges'],
  [{ promotion_category_id: 4001 }, 8, 'Corn flakes'],
  [{ promotion_category_id: 4999 }, 0, undefined],
  [{ category_id: 11, featured: true }, 38, 'Avocado'],
  [{ category_id: 11, featured: false }, 38, 'Bananas'],
])('%j finds %i, first %s', async (sent, total, first) => {
  const { total_hits, hits } = await (await searching())(sent);
  expect([total_hits, hits[0]?.name]).toEqual([total, first]);
});

test('every product comes once, though only page 1 asks for featured ones first', async () => {
  const search = await searching();
  const { hits, total_hits } = await search({ page: 1, featured: true });
  for (let page = 2; (page - 1) * 20 < total_hits; page++)
    hits.push(...(await search({ page })).hits);
  expect(new Set(namesOf(hits)).size).toBe(total_hits);
});

test('facets let a second brand be chosen, and keep what is chosen even without hits', async () => {
  const search = await searching();
  const { facets } = await search({ query: 'milk' });
  expect([facets.categories.length, facets.brands.length]).toEqual([8, 9]);
  expect(namesOf(facets.categories).slice(0, 2)).toEqual(['Dairy', 'Dairy > Milk']);
  expect((await search({ query: 'milk', brands: ['Meadow'] })).facets.brands).toEqual(
    facets.brands,
  );

  const chosen = { query: 'xyzzy', brands: ['Meadow'], category_id: 1101, active_deals: true };
  expect((await search(chosen)).facets).toEqual({
    categories: [{ id: 1101, name: 'Produce > Fruit', count: 0 }],
    brands: [{ name: 'Meadow', count: 0 }],
    active_deals: [{ name: 'active_deals', count: 0 }],
  });
});

test('endcaps and bundles come when asked for, on page 1 alone', async () => {
  const search = await searching();
  const asked = { query: 'milk', include_endcaps: true, include_bundles: true };
  const { endcaps, bundles } = await search(asked);
  expect(endcaps[0]).toMatchObject({ slot_position: 4, click_uri: 'larko://search?query=coffee' });
  expect(namesOf(bundles[0].products)).toEqual(['Corn flakes', 'Granola']);
  for (const sent of [{ query: 'milk' }, { ...asked, page: 2 }])
    expect(await search(sent)).toMatchObject({ endcaps: [], bundles: [] });
});

test('the coupons of hits and shelves come along, as the customer has them', async () => {
  const search = await searching();
  expect((await search({ query: 'cereal' })).coupons).toMatchObject([
    { coupon_id: 'c-102', clipped_at: expect.any(String), completion_percent: 100 },
  ]);
  const { hits, shelves, coupons } = await search({ query: 'party' });
  const chips = shelves[2].items.find(({ name }: Product) => name === 'Chips');
  expect(hits).toEqual([]);
  expect(coupons).toContainEqual(expect.objectContaining({ coupon_id: chips.coupon_id }));
});
