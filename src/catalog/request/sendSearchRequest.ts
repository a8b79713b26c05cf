/*
 * Sends the request for one page of a search and hands back the normalized answer. The query and
 * the shop are first made into the request body, and a new search is reported from that same body
 * before it is sent.
 */
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SEARCH_EVENTS } from '../../analytics/vocabulary';
import { request } from '../../net/fetchWithAuth';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import type { ShopHere } from '../../shopping/useShopHere';
import type { SearchQuery } from '../queryBuilder';
import { searchProducts } from '../searchProducts';
import { getSearchParams } from './getSearchParams';
import { normalizeAnswer } from './normalizeAnswer';
import type { SearchAnswer } from './SearchAnswer';

function searchTypeOf({ autocompleteIndex = -1, query }: SearchQuery) {
  // Index 0 is the first suggestion and counts as picked, so a missing index has to become -1. A
  // picked suggestion outranks the term it filled in.
  if (autocompleteIndex >= 0) return 'autocomplete';
  return query ? 'typed' : 'browse';
}

function reportSearch(params: SearchQuery) {
  crashReporter.leaveBreadcrumb('Search', params, 'request');
  AnalyticsService.track(SEARCH_EVENTS.PRODUCT_SEARCHED, {
    search_term: params.query,
    category_id_applied: params.category_id,
    categories_applied: params.category_name ?? '',
    on_sale_applied: Boolean(params.active_deals),
    brands_applied: params.brands.join(','),
    autocomplete_index: params.autocompleteIndex,
    search_type: searchTypeOf(params),
    promotion_id: params.promotion_category_id,
  });
}

/** One page of a search. Only a new search is reported, not one that is read anew. */
export async function sendSearchRequest(
  query: SearchQuery,
  here: ShopHere,
  { page, isNew }: { page: number; isNew: boolean },
) {
  const params = getSearchParams({ ...query, page }, here);
  // Reported before the answer is awaited, so a search whose request fails is counted too.
  if (isNew) reportSearch(params);
  const { body } = await request<SearchAnswer>(searchProducts(params, here.shop));
  // Takes the query as given, not the body: the result keeps the caller's query, and its page
  // number comes from the answer.
  return normalizeAnswer(body, query);
}
