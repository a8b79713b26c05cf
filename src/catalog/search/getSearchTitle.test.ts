import type { FacetItem } from '../FacetItem';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { getSearchTitle } from './getSearchTitle';

const ACTIVE = [
  { name: 'Blue Barn' },
  { name: 'Dairy', category_id: 12 },
  { name: 'Snacks', category_id: 16 },
] as FacetItem[];

test.each<[Partial<SearchQuery>, string]>([
  [{}, 'all items'],
  [{ query: 'milk', brands: ['A'] }, '“milk”: A'],
  [{ brands: ['A', 'B'] }, 'all items: A, B'],
  [
    { query: 'milk', category_name: 'Dairy', active_deals: true, brands: ['A', 'B', 'C'] },
    'Deals on “milk” in Dairy: 3 brands',
  ],
  [{ category_name: 'Fruit', promotion_category_name: 'Spend $25', category_id: 12 }, 'Fruit'],
  [{ promotion_category_name: 'Spend $25', promotion_category_id: 16 }, 'Spend $25'],
  [{ promotion_category_id: 16 }, 'Snacks'],
  [{ category_id: 12 }, 'Dairy'],
])('%j is called %s', (query, title) =>
  expect(getSearchTitle(queryBuilder(query).value(), ACTIVE)).toBe(title),
);
