import { useIsFocused } from '@react-navigation/native';
import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { useShelvesCoupons } from '../coupons/useShelvesCoupons';
import { QUERIES } from '../net/QUERIES';
import { useFetchMore } from '../net/useFetchMore';
import { useShopHere } from '../shopping/useShopHere';
import { useGroceryStore } from '../stores/useGroceryStore';
import type { SearchQuery } from './queryBuilder';
import { setSearchBarCount } from './request/searchBarCount';
import { sendSearchRequest } from './request/sendSearchRequest';
import type { SearchResult } from './SearchResult';

export type Search = ReturnType<typeof useSearch>;

const nextPageAfter = ({ page, hits_per_page, total_hits }: SearchResult) =>
  page * hits_per_page < total_hits ? page + 1 : undefined;

function mergePages({ pages }: Pick<InfiniteData<SearchResult>, 'pages'>) {
  const [first, last] = [pages[0], pages.at(-1)];
  const facets = last?.facets ?? [];
  const visualFacets = last?.visual_facets ?? [];
  const filters = [...facets.flatMap(({ items }) => items), ...visualFacets];
  return {
    products: pages.flatMap(({ hits }) => hits),
    shelves: pages.flatMap(({ shelves }) => shelves),
    bundles: first?.bundles ?? [],
    endcaps: first?.endcaps ?? [],
    totalHits: last?.total_hits ?? 0,
    facets,
    visualFacets,
    activeFilters: filters.filter(({ active }) => active),
    coupons: pages.flatMap(({ coupons }) => coupons ?? []),
    experiment_variant: last?.experiment_variant,
  };
}
const NOTHING = mergePages({ pages: [] });

/**
 * The pages of a search that have come so far. All who ask for the same query at the same place share its requests;
 * a screen that lies under others stays with the search that it last showed.
 */
export function useSearch(query: SearchQuery | undefined, { enabled = true } = {}) {
  const here = useShopHere();
  const { isOrderContext } = here;
  const { store_location_id } = here.shop;
  const isShown = useIsFocused();
  const isWanted = enabled && query !== undefined;
  const isGrocery = useGroceryStore().store.grocery;
  const pages = useInfiniteQuery({
    queryKey: [QUERIES.SEARCH, query, { store_location_id, isOrderContext }],
    queryFn: ({ pageParam: page, client, queryKey }) => {
      if (query!.usedSearchBar && isGrocery) setSearchBarCount().catch(NOOP);
      const isNew = client.getQueryData(queryKey) === undefined;
      return sendSearchRequest(query!, here, { page, isNew });
    },
    initialPageParam: 1,
    getNextPageParam: nextPageAfter,
    select: mergePages,
    staleTime: TIME_IN_MILLISECONDS.DAY,
    // Under other screens nothing is read anew.
    enabled: ({ state }) => isWanted && !!store_location_id && (isShown || !state.data),
  });
  const found = pages.data ?? NOTHING;
  useShelvesCoupons([{ metadata: found }], here);
  return {
    ...found,
    /** Where it was made. */
    store_location_id,
    /** Also while it is not known yet where the customer shops. */
    isLoading: isWanted && pages.isPending,
    /** The first page failed. Whoever begins to use the search after that asks again, as `retry` does. */
    isError: pages.isLoadingError,
    retry: () => void pages.refetch(),
    canFetchMore: pages.hasNextPage,
    fetchMore: useFetchMore(pages),
  };
}
