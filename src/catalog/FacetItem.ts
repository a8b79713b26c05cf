/** One way to narrow a search: a category, a brand or the deals. */
export interface FacetItem {
  display_type: 'text' | 'visual';
  name: string;
  /** "category", "brand", "active_deals", or the name of another facet. */
  type?: string;
  count?: number;
  /** The search is narrowed by it already. */
  active: boolean;
  /** Of a visual one. */
  image?: string;
  category_id?: number;
  /** 1 is a top category. */
  hierarchyLevel?: number;
  /** The names of the categories above, the top one first. */
  parents?: string[];
}
export interface CategoryFilter extends FacetItem {
  category_id: number;
}
export interface Facet {
  /** "categories", "brands" or "active_deals". */
  facet: string;
  items: FacetItem[];
}

export const isCategoryFilter = (filter: FacetItem): filter is CategoryFilter =>
  filter.category_id !== undefined;

export const isVisualFilter = (filter: FacetItem) => filter.display_type === 'visual';
