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

/** Makes a query step by step, from everything there is or from a query given. No step changes another's result. */
export function queryBuilder(start: Partial<SearchQuery> = {}) {
  const query: SearchQuery = { ...everything, ...start, usedSearchBar: false };
  const next = (changes: Partial<SearchQuery>) => queryBuilder({ ...query, ...changes });
  return {
    setCategory: ({ id, name, level }: { id: number; name?: string; level?: number }) =>
      next({ category_id: id, category_name: name, categoryLevel: level }),
    setPromo: (id: number, name?: string) =>
      next({ promotion_category_id: id, promotion_category_name: name }),
    setActiveDeals: (active_deals: boolean) => next({ active_deals }),
    value: () => query,
  };
}
