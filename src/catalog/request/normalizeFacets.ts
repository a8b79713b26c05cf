/*
 * Converts the filters of a search answer into items that know their type, their place in the
 * category tree and whether the query has them switched on. Facet items and visual filters share
 * the test for being active and the reading of category paths, but mark categories by different id
 * fields. Items are tested as sent, before their names are replaced for display.
 */
import { FILTER_TYPES } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import type { Facet, FacetItem } from '../FacetItem';
import type { SearchQuery } from '../queryBuilder';
import type { ServerFacet, ServerFilter } from './SearchAnswer';

/**
 * Facets named in the plural get the singular type that applyFilter looks for. Any other facet
 * name serves as the type itself.
 */
const ITEM_TYPES: Record<string, string> = {
  [FILTER_TYPES.BRANDS]: FILTER_TYPES.BRAND,
  [FILTER_TYPES.CATEGORIES]: FILTER_TYPES.CATEGORY,
};

const isRawCategoryFilter = (item: ServerFilter) => item.id != null;
const isRawCategoryVisualFilter = (item: ServerFilter) => item.category_id != null;
const isRawVisualFilter = (item: ServerFilter) => item.image != null;

/**
 * Compared as texts because an id may be a number on one side and a text on the other: 11 matches
 * "11".
 */
const isCategoryActive = (item: ServerFilter, id?: number) =>
  id !== undefined && String(item.id ?? item.category_id) === String(id);
/**
 * A visual filter has a title for its name, so its type is compared instead.
 */
const isActiveDealsActive = (item: ServerFilter, hasDeals: boolean) =>
  hasDeals && (isRawVisualFilter(item) ? item.type : item.name) === FILTER_TYPES.ACTIVE_DEALS;
const isBrandActive = (item: ServerFilter, brands: string[]) => brands.includes(item.name);

const isActive = (item: ServerFilter, query: SearchQuery) =>
  isCategoryActive(item, query.category_id ?? query.promotion_category_id) ||
  isActiveDealsActive(item, query.active_deals) ||
  isBrandActive(item, query.brands);

/**
 * "Produce > Fruit > Apples" gives the name Apples, level 3 and the parents Produce and Fruit. A
 * top category such as "Produce" gives level 1 and no parents.
 */
function readCategory({ name, id, category_id }: ServerFilter) {
  const path = name.split(' > ');
  return {
    category_id: Number(id ?? category_id),
    name: path.at(-1)!,
    hierarchyLevel: path.length,
    parents: path.slice(0, -1),
  };
}

const normalizeItem = (item: ServerFilter, facet: string, query: SearchQuery): FacetItem => ({
  display_type: 'text',
  name: item.name === FILTER_TYPES.ACTIVE_DEALS ? TEXT.FILTER_DEALS : item.name,
  type: ITEM_TYPES[facet] ?? facet,
  count: item.count,
  active: isActive(item, query),
  ...(isRawCategoryFilter(item) && readCategory(item)),
});

/** The server sends the deals last; the customer sees them first. */
export function normalizeFacets(sent: ServerFacet[] | null | undefined, query: SearchQuery) {
  const facets = (sent ?? []).map((facet): Facet => ({
    ...facet,
    items: (facet.items ?? []).map((item) => normalizeItem(item, facet.facet, query)),
  }));
  // Undefined for an empty list, which is then returned as it is. Deals anywhere but at the end
  // keep their place.
  const last = facets.at(-1);
  return last?.facet === FILTER_TYPES.ACTIVE_DEALS ? [last, ...facets.slice(0, -1)] : facets;
}

export const normalizeVisualFilters = (
  sent: ServerFilter[] | null | undefined,
  query: SearchQuery,
) =>
  (sent ?? []).map((item): FacetItem => ({
    ...item,
    display_type: 'visual',
    active: isActive(item, query),
    ...(isRawCategoryVisualFilter(item) && readCategory(item)),
  }));
