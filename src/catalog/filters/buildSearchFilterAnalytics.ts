import type { FacetItem } from '../FacetItem';

/** The properties of "Filter Clicked". `filter` is as it was before the press. */
export const buildSearchFilterAnalytics = (filter: FacetItem, index: number, location: string) => ({
  filter: filter.name,
  filter_active: filter.active,
  filter_section_index: index,
  filter_type: filter.type,
  filter_value: filter.category_id ?? filter.name,
  filter_value_index: index,
  display_type: filter.display_type as string,
  location,
});
