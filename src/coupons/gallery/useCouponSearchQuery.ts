import { type InfiniteData, keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { QUERIES } from '../../net/QUERIES';
import { useFetchMore } from '../../net/useFetchMore';
import { useCartShop } from '../../shopping/useShop';
import {
  type CouponFacet,
  type CouponPage,
  couponSearchFetcher,
  EMPTY_PAGE,
  getNextPageParam,
  reduceData,
} from './couponSearch';

const mergePages = ({ pages }: InfiniteData<CouponPage>) => reduceData(pages);

/** The store's coupons as far as they were loaded, narrowed to the category that the screen has chosen. */
export function useCouponSearchQuery() {
  const [chosen, setChosen] = useState<CouponFacet>();
  const categoryId = chosen?.id;
  const shop = useCartShop();

  const query = useInfiniteQuery({
    queryKey: [QUERIES.COUPON_SEARCH, { categoryId, ...shop }],
    queryFn: ({ pageParam }): Promise<CouponPage> =>
      couponSearchFetcher({ categoryId, pageParam, shop }),
    initialPageParam: { page: 1 },
    getNextPageParam,
    select: mergePages,
    enabled: Boolean(shop.store_location_id),
    staleTime: 5 * TIME_IN_MILLISECONDS.MINUTE,
    refetchInterval: 8 * TIME_IN_MILLISECONDS.HOUR,
    refetchIntervalInBackground: true,
    placeholderData: keepPreviousData,
  });
  const { data = EMPTY_PAGE, isPlaceholderData, isLoadingError, hasNextPage } = query;
  const { normalizedCoupons, total_coupons = 0, categoryFacets } = data;

  const awaitsFirstPage = query.isPending || isPlaceholderData;
  return {
    normalizedCoupons,
    total_coupons,
    categoryFacets,
    // No answer names the category that failed, and yet the customer needs the way out of it.
    activeFacet: isLoadingError ? chosen : data.activeFacet,
    isSearching: query.isFetching || awaitsFirstPage,
    areCategoriesLoading: awaitsFirstPage,
    hasNextPage,
    fetchNextPage: useFetchMore(query),
    /** The first page or the next one is missing. `retry` asks for it again. */
    hasFailed: !query.isFetching && (isLoadingError || query.isFetchNextPageError),
    retry: () => (isLoadingError ? query.refetch() : query.fetchNextPage()),
    selectFilter: (facet: CouponFacet) => setChosen(facet.id === categoryId ? undefined : facet),
    emptyFilters: () => setChosen(undefined),
  };
}
