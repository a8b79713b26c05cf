import { FILTER_TYPES } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import { type Facet, type FacetItem, itemsOfFacet } from '../FacetItem';
import type { SearchQuery } from '../queryBuilder';

export interface FilterRow {
  key: string;
  filter: FacetItem;
  /** Among all of its section. */
  index: number;
  /** How deep a category lies under the first ones of its section. */
  depth?: number;
}
export interface FilterSection {
  key: string;
  /** A section without one is always open and whole. */
  title?: string;
  rows: FilterRow[];
}

const rowsOf = (filters: FacetItem[]) =>
  filters.map((filter, index) => ({
    key: String(filter.category_id ?? filter.name),
    filter,
    index,
  }));

function categoryRows(categories: FacetItem[]) {
  const top = categories.find(({ active }) => active)?.hierarchyLevel ?? 1;
  return rowsOf(categories)
    .map((row) => ({ ...row, depth: (row.filter.hierarchyLevel ?? top) - top }))
    .filter(({ depth }) => depth >= 0);
}

/** What the sheet offers. The check marks follow the query, which is ahead of the facets while its search loads. */
export function filterSections(facets: Facet[], query: SearchQuery): FilterSection[] {
  const { ACTIVE_DEALS, CATEGORIES, BRANDS } = FILTER_TYPES;
  const deals = itemsOfFacet(facets, ACTIVE_DEALS).map((item) => ({
    ...item,
    active: query.active_deals,
  }));
  const brands = [...itemsOfFacet(facets, BRANDS)]
    .sort((one, other) => Number(other.active) - Number(one.active))
    .map((item) => ({ ...item, active: query.brands.includes(item.name) }));
  return [
    { key: ACTIVE_DEALS, rows: rowsOf(deals) },
    {
      key: CATEGORIES,
      title: TEXT.CATEGORIES,
      rows: categoryRows(itemsOfFacet(facets, CATEGORIES)),
    },
    { key: BRANDS, title: TEXT.FILTER_BRANDS, rows: rowsOf(brands) },
  ].filter(({ rows }) => rows.length > 0);
}

/** As many as are ticked. */
export const countActiveFilters = (sections: FilterSection[]) =>
  sections.flatMap(({ rows }) => rows).filter(({ filter }) => filter.active).length;
