import type { EndcapRecord } from '../SearchResult';

export const buildEndcapTracking = (endcap: Partial<EndcapRecord> = {}) => ({
  promotion_id: endcap.id,
  promotion_name: endcap.title,
  creative: endcap.image,
  promotion_display_format: 'endcap',
  view_scope_title: endcap.viewScopeTitle,
  view_scope_id: endcap.viewScopeId,
  category_id: endcap.categoryId,
  category_name: endcap.categoryName,
});

/** What "Promotion Viewed" and "Promotion Clicked" send, of all that is declared around an endcap. */
export const buildEndcapEvent = (
  { source, ...declared }: Record<string, unknown>,
  endcap: EndcapRecord,
) => ({
  position: source,
  promotion_location: 'search',
  ...declared,
  ...buildEndcapTracking(endcap),
});
