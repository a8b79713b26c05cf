/*
 * Runs small server answers through normalizeAnswer together with a query, and checks the active
 * filters, the order of the facets, the category paths, the null lists and the choice of shelves.
 * The helper below fills in the required paging fields, and the query gets its defaults from the
 * builder, so a test names only what matters to it.
 */
import { determineTargetFacetNameToToggle, findCategoryFacet } from '../FacetItem';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { normalizeAnswer } from './normalizeAnswer';
import type { SearchAnswer } from './SearchAnswer';

const read = (answer: Partial<SearchAnswer>, query?: Partial<SearchQuery>) =>
  normalizeAnswer(
    { page: 1, hits_per_page: 20, total_hits: 0, ...answer },
    queryBuilder(query).value(),
  );

const categories = {
  facet: 'categories',
  items: [
    { id: 11, name: 'Produce' },
    { id: 12, name: 'Produce > Fruit > Apples', count: 3 },
  ],
};
const brands = { facet: 'brands', items: [{ name: 'Blue Barn' }] };
const deals = { facet: 'active_deals', items: [{ name: 'active_deals' }] };
/**
 * The two kinds of visual facet: one is recognised by its category id, the other by its type, as
 * its name is just a title.
 */
const visual_facets = [
  { name: 'Produce > Herbs', category_id: 13, image: 'herbs.png' },
  { name: 'On sale', type: 'active_deals', image: 'sale.png' },
];

// The promotion category counts only while no category is chosen: with 12 and 11 given, Apples is
// active and Produce is not. An id that arrives as text still matches, hence the cast. Names come
// in the order of the facets, then the visual ones.
test.each<[Partial<SearchQuery>, string[]]>([
  [{}, []],
  [{ category_id: 12, promotion_category_id: 11 }, ['Apples']],
  [{ promotion_category_id: '11' as never }, ['Produce']],
  [{ category_id: 13, brands: ['Blue Barn'] }, ['Blue Barn', 'Herbs']],
  [{ active_deals: true }, ['Deals', 'On sale']],
])('for %j these filters are active: %j', (query, names) => {
  const result = read({ facets: [categories, brands, deals], visual_facets }, query);
  const filters = [...result.facets.flatMap(({ items }) => items), ...result.visual_facets];
  expect(filters.filter(({ active }) => active).map(({ name }) => name)).toEqual(names);
});

test('the deals move to the front only from the end', () => {
  // Tells the facets apart by the type of their first item, which also shows that the plural facet
  // names became singular types.
  const orderOf = (facets: SearchAnswer['facets']) =>
    read({ facets }).facets.map(({ items }) => items[0]?.type);
  expect(orderOf([categories, brands, deals])).toEqual(['active_deals', 'category', 'brand']);
  expect(orderOf([categories, deals, brands])).toEqual(['category', 'active_deals', 'brand']);
});

test('a category knows its place in the tree, and an active one leads upwards', () => {
  const find = (id: number, category_id?: number) =>
    findCategoryFacet(read({ facets: [categories] }, { category_id }).facets, id)!;
  expect(find(12)).toMatchObject({
    name: 'Apples',
    hierarchyLevel: 3,
    parents: ['Produce', 'Fruit'],
  });
  // An inactive category leads to itself, an active one to its nearest parent, and an active top
  // category, having no parent, to an empty name.
  const targets = [find(12), find(12, 12), find(11, 11)].map(determineTargetFacetNameToToggle);
  expect(targets).toEqual(['Apples', 'Fruit', '']);
});

test('filters and bundles without entries may come with null', () => {
  const bundle = { bundle_id: 1, display_name: 'Tea time', bundle_price: 5, anchor_product: {} };
  const { facets, bundles } = read({
    facets: [{ facet: 'brands', items: null }],
    bundles: [{ ...bundle, products: null }],
  });
  expect([facets[0]!.items, bundles[0]!.products]).toEqual([[], []]);
});

// The unknown type and the empty shelf go. The recommendations become product records that carry
// the recommender type of their shelf, while the items of the brands shelf stay as they were sent.
test('shelves that cannot be drawn are dropped, and only products are made into records', () => {
  const items = [{ product_id: 1, display_name: 'Milk' }];
  const shelves = [
    { type: 'recommendations', name: 'For you', items, metadata: { recommender_type: 'basket' } },
    { type: 'brands', name: 'Brands', items },
    { type: 'hologram', name: 'New', items },
    { type: 'product', name: 'Empty', items: [] },
  ];
  expect(read({ shelves }).shelves.map((shelf) => shelf.items)).toEqual([
    [expect.objectContaining({ id: 1, name: 'Milk', rec_type: 'basket' })],
    items,
  ]);
});
