/*
 * Holds a search query in a closure and gives out steps that each return a new builder around a
 * changed copy. The steps all pass through one function that merges a partial change over the
 * current query, so a filter, a brand or a category is first turned into such a change. The chain
 * ends with value for the query as an object or json for it as a comparable text.
 */
import { FILTER_TYPES } from '../config/constants';
import { type FacetItem, isCategoryFilter } from './FacetItem';
import { plainTerm } from './plainTerm';

/** What a search asks for. */
export interface SearchQuery {
  query: string;
  page: number;
  active_deals: boolean;
  new_deals?: boolean;
  featured: boolean;
  brands: string[];
  category_id?: number;
  category_name?: string;
  /** 1 is a top category. */
  categoryLevel?: number;
  promotion_category_id?: number;
  promotion_category_name?: string;
  autocompleted: boolean;
  /** Of the picked suggestion, within its section. */
  autocompleteIndex?: number;
  include_visual_facets: boolean;
  usedSearchBar: boolean;
  user_type: 'Customer';
}
const everything: SearchQuery = {
  query: '',
  page: 1,
  active_deals: false,
  featured: true,
  brands: [],
  categoryLevel: 0,
  autocompleted: false,
  include_visual_facets: true,
  usedSearchBar: false,
  user_type: 'Customer',
};

export interface QueryCategory {
  /** Without one the name is only a title. */
  id?: number;
  name?: string;
  level?: number;
}

/**
 * Makes the JSON of equal queries equal, in whatever order their fields were set. Only the top
 * level is sorted, so brands A, B and B, A still give different texts.
 */
export const sortKeys = (record: object) =>
  Object.fromEntries(Object.entries(record).sort(([one], [other]) => (one < other ? -1 : 1)));

const inCategory = ({ id, name, level }: QueryCategory) => ({
  category_id: id,
  category_name: name,
  categoryLevel: level,
});

/**
 * Returns a new list in both cases, since the old one is still held by the earlier builder. With A
 * and B chosen, A gives B alone, and C gives A, B, C.
 */
const brandToggled = ({ brands }: SearchQuery, brand: string) => ({
  brands: brands.includes(brand) ? brands.filter((name) => name !== brand) : [...brands, brand],
});

/**
 * Deals and brands toggle, but a category replaces the one before, so applying the active one
 * again keeps it. An unknown type gives no changes, and thus an equal query.
 */
function changesBy(filter: FacetItem, query: SearchQuery): Partial<SearchQuery> {
  if (filter.type === FILTER_TYPES.ACTIVE_DEALS) return { active_deals: !query.active_deals };
  if (filter.type === FILTER_TYPES.BRAND) return brandToggled(query, filter.name);
  if (!isCategoryFilter(filter)) return {};
  return inCategory({ id: filter.category_id, name: filter.name, level: filter.hierarchyLevel });
}

/** Makes a query step by step, from everything there is or from a query given. No step changes another's result. */
export function queryBuilder(start: Partial<SearchQuery> = {}) {
  // The mark is reset after the start is spread, so a query that came from the search bar does not
  // pass it on. It is set only in the result of value(true), and json always shows it as false.
  const query: SearchQuery = { ...everything, ...start, usedSearchBar: false };
  const next = (changes: Partial<SearchQuery>) => queryBuilder({ ...query, ...changes });
  return {
    setTerm: (term: string) => next({ query: plainTerm(term) }),
    setAutocomplete: ({ term }: { term: string }, index: number) =>
      next({ query: term, autocompleted: true, autocompleteIndex: index }),
    setCategory: (category: QueryCategory) => next(inCategory(category)),
    setPromo: (id: number, name?: string) =>
      next({ promotion_category_id: id, promotion_category_name: name }),
    setActiveDeals: (active_deals: boolean) => next({ active_deals }),
    setNewDeals: (new_deals: boolean) => next({ new_deals }),
    setFeatured: (featured: boolean) => next({ featured }),
    setPage: (page: number) => next({ page }),
    toggleBrand: (brand: string) => next(brandToggled(query, brand)),
    applyFilter: (filter: FacetItem) => next(changesBy(filter, query)),
    /** Without category, brands and deals. The term and the promotion stay. */
    clearFilters: () => {
      // Both fields are taken out rather than overwritten. What is left starts a fresh builder,
      // where the defaults hold neither of them.
      const { category_id: _id, category_name: _name, ...others } = query;
      return queryBuilder({ ...others, categoryLevel: 0, brands: [], active_deals: false });
    },
    value: (usedSearchBar = false): SearchQuery => ({ ...query, usedSearchBar }),
    json: () => JSON.stringify(sortKeys(query)),
  };
}
