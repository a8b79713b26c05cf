/*
 * Fetches one page of a store's coupons and defines how pages follow one another and merge into
 * one list. The fetcher also dispatches the server's coupons to the Redux store, so a search has
 * an effect beyond its return value. A page keeps the paging numbers of its answer, from which
 * `getNextPageParam` derives the next request, and `reduceData` folds the pages into a single one.
 */
import { ENDPOINT } from '../../net/ENDPOINT';
import { request } from '../../net/fetchWithAuth';
import { PostConfig } from '../../net/RequestConfig';
import type { StoreParams } from '../../shopping/shopSelectors';
import { store } from '../../state/store';
import { uniqueBy } from '../../state/uniqueBy';
import type { CouponRecord, ServerCoupon } from '../CouponRecord';
import { putCouponsInGlobalState } from '../couponsActions';
import { normalizeCoupon } from '../normalizeCoupon';

export interface CouponFacet {
  id: number;
  name: string;
  type?: string;
}
interface PageParam {
  page: number;
  /** Of the page before. */
  coupon_after_key?: unknown;
}
interface Answer extends Partial<PageParam> {
  coupons?: ServerCoupon[];
  facets?: { name: string; items?: CouponFacet[] }[];
  total_coupons?: number;
  coupons_per_page?: number;
}
export interface CouponPage extends Answer {
  normalizedCoupons: CouponRecord[];
  categoryFacets: CouponFacet[];
  /** The chosen category, if the answer has it. */
  activeFacet?: CouponFacet;
}
interface CouponSearch {
  categoryId?: number;
  pageParam: PageParam;
  shop: StoreParams;
}

export const EMPTY_PAGE: CouponPage = { normalizedCoupons: [], categoryFacets: [] };

const getCouponsSearch = (payload: object) =>
  PostConfig({ endpoint: ENDPOINT.COUPONS_SEARCH, payload });

export async function couponSearchFetcher({ categoryId, pageParam, shop }: CouponSearch) {
  const { body } = await request<Answer | undefined>(
    getCouponsSearch({
      coupon_size: 15,
      facets: ['categories', 'h1categories'],
      category_id: categoryId,
      ...pageParam,
      ...shop,
    }),
  );
  // An answer without `coupons` becomes an empty page and dispatches nothing. As that page has no
  // numbers, paging ends with it.
  if (!body?.coupons) return EMPTY_PAGE;
  // Named after the store that was asked, not the one that is current when the answer arrives. The
  // caller must have a store id by now.
  const basket = `cart ${shop.store_location_id!}` as const;
  store.dispatch(putCouponsInGlobalState({ coupons: body.coupons, basket }));
  const categoryFacets = body.facets?.find(({ name }) => name === 'Categories')?.items ?? [];
  return {
    ...body,
    normalizedCoupons: body.coupons.map(normalizeCoupon),
    categoryFacets,
    activeFacet: categoryFacets.find(({ id }) => id === categoryId),
  };
}

/** A page without its numbers is the last. */
export function getNextPageParam(last: CouponPage): PageParam | undefined {
  // With 40 coupons at 15 a page, page 2 ends at 30 and page 3 follows; page 3 ends at 45 and is
  // the last. A missing total counts as 0 and ends the list too.
  const { page, coupons_per_page, total_coupons = 0, coupon_after_key } = last;
  if (!page || !coupons_per_page || total_coupons <= page * coupons_per_page) return undefined;
  return { page: page + 1, coupon_after_key };
}

/** The coupons of all pages, and the rest as the last one has it. */
export const reduceData = (pages: CouponPage[]): CouponPage => ({
  ...(pages.at(-1) ?? EMPTY_PAGE),
  normalizedCoupons: uniqueBy(
    pages.flatMap(({ normalizedCoupons }) => normalizedCoupons),
    ({ coupon_id }) => coupon_id,
  ),
});
