import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { normalizeFacets, normalizeVisualFilters } from '../request/normalizeFacets';
import { chooseChips } from './chooseChips';

const paths = ['Dairy', 'Dairy > Milk', 'Dairy > Milk > Whole', 'Bakery'];
const SENT = [
  { facet: 'categories', items: paths.map((name, index) => ({ id: index + 1, name })) },
  { facet: 'brands', items: [{ name: 'Blue Barn' }, { name: 'Blue Barn' }, { name: 'on_sale' }] },
  { facet: 'active_deals', items: [{ name: 'active_deals' }] },
];
const PICTURES = [
  { name: 'Dairy > Cheese', category_id: 9, image: 'cheese.png' },
  { name: 'Blue Barn', type: 'brand', image: 'barn.png' },
];

test.each<[Partial<SearchQuery>, boolean, string[]]>([
  [{}, false, ['Deals', 'Dairy', 'Milk', 'Whole', 'Bakery', 'Blue Barn']],
  [{ category_id: 2, categoryLevel: 2 }, false, ['Deals', 'Whole', 'Blue Barn']],
  [{ category_id: 2, active_deals: true, brands: ['Blue Barn'] }, false, ['Whole', 'Bakery']],
  [{ category_id: 1, categoryLevel: 1, brands: ['Blue Barn'] }, true, ['Cheese', 'Blue Barn']],
])('%j, with pictures %s, leads on to %j', (fields, hasPictures, names) => {
  const query = queryBuilder(fields).value();
  const facets = normalizeFacets(SENT, query);
  const offer = {
    facets,
    visualFacets: normalizeVisualFilters(PICTURES, query),
    activeFilters: facets.flatMap(({ items }) => items).filter(({ active }) => active),
    experiment_variant: { search_visual_facets_mobile: hasPictures },
  };
  expect(chooseChips(offer, query.categoryLevel).map(({ name }) => name)).toEqual(names);
});
