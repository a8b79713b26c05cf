import type { ShopHere } from '../../shopping/useShopHere';
import type { SearchQuery } from '../queryBuilder';

const FACETS = ['brand_name', 'active_deals', 'h1categories', 'h2categories'];
const DEEPER_FACETS = ['h3categories', 'h4categories', 'h5categories'];
const SECTIONS = { TYPED: 3, BROWSED: 6 };

/** Inside a category, as many levels more as it lies deep; all of them where that is not known. */
function deeperFacets({ category_id, category_name, categoryLevel }: SearchQuery) {
  if (category_name || categoryLevel) return DEEPER_FACETS.slice(0, categoryLevel);
  return category_id ? DEEPER_FACETS : [];
}

/** The server sends some ids as texts, and wants them back as numbers. */
const asNumber = (id?: number) => (id ? Number(id) : undefined);

/** The body of a search request. What is shown once for all pages is asked for with the first. */
export function getSearchParams(query: SearchQuery, { shop, isOrderContext }: ShopHere) {
  const isFirstPage = query.page === 1;
  return {
    ...query,
    category_id: asNumber(query.category_id),
    promotion_category_id: asNumber(query.promotion_category_id),
    facets: [...FACETS, ...deeperFacets(query)],
    featured: isFirstPage && query.featured !== false,
    include_endcaps: isFirstPage && !isOrderContext,
    include_bundles: isFirstPage,
    section_id: query.query ? SECTIONS.TYPED : SECTIONS.BROWSED,
    ...shop,
  };
}
