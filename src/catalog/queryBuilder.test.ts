/*
 * Checks that each step of the query builder changes just its own part of a query, that clearing
 * undoes the filters, and that the search bar mark is not inherited. Queries are compared through
 * their JSON, whose sorted keys make the order of the steps irrelevant.
 */
import type { FacetItem } from './FacetItem';
import { queryBuilder } from './queryBuilder';

/**
 * Shared by all the tests, which works only because no step alters the builder it is called on.
 */
const milk = queryBuilder({ query: 'milk', active_deals: true, brands: ['A', 'B'] });
const text = { display_type: 'text', active: false } as const;

// Each row is a filter and the fields it should change. Brand A is already chosen and so drops
// out, C is appended, and a type without a rule, such as diet, changes nothing.
test.each<[FacetItem, object]>([
  [{ ...text, type: 'active_deals', name: 'Deals' }, { active_deals: false }],
  [{ ...text, type: 'brand', name: 'A' }, { brands: ['B'] }],
  [{ ...text, type: 'brand', name: 'C' }, { brands: ['A', 'B', 'C'] }],
  [
    { ...text, type: 'category', name: 'Fruit', category_id: 7, hierarchyLevel: 2 },
    { category_id: 7, category_name: 'Fruit', categoryLevel: 2 },
  ],
  [{ ...text, type: 'diet', name: 'Vegan' }, {}],
])('a filter changes its own part of the query and no other: %j', (filter, change) => {
  const before = milk.json();
  expect(milk.applyFilter(filter).value()).toEqual({ ...JSON.parse(before), ...change });
  expect(milk.json()).toBe(before);
});

test('cleared of its filters, a search is the one of its term and promotion again', () => {
  const narrowed = milk.setPromo(9, 'Breakfast').setCategory({ id: 7, name: 'Fruit', level: 2 });
  const plain = queryBuilder().setPromo(9, 'Breakfast').setTerm('milk');
  expect(narrowed.clearFilters().json()).toBe(plain.json());
});

test('a query made from one of the search bar does not count as another search from there', () => {
  const typed = milk.value(true);
  expect([typed.usedSearchBar, queryBuilder(typed).value().usedSearchBar]).toEqual([true, false]);
});
