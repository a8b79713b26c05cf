import { FILTER_TYPES } from '../config/constants';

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
interface CategoryFilter extends FacetItem {
  category_id: number;
}
export interface Facet {
  /** "categories", "brands" or "active_deals". */
  facet: string;
  items: FacetItem[];
}

export const isCategoryFilter = (filter: FacetItem): filter is CategoryFilter =>
  filter.category_id != null;

export const isVisualFilter = (filter: FacetItem) => filter.display_type === 'visual';

export const itemsOfFacet = (facets: Facet[], name: string) =>
  facets.find(({ facet }) => facet === name)?.items ?? [];

// Nobody asks for these two yet.
export const findCategoryFacet = (facets: Facet[], id: number) =>
  itemsOfFacet(facets, FILTER_TYPES.CATEGORIES).find((item) => item.category_id === id);

/** Where a press on it leads: to itself, from an active one to the category above, or "" for none. */
export const determineTargetFacetNameToToggle = ({ active, name, parents }: FacetItem) =>
  active ? (parents?.at(-1) ?? '') : name;
