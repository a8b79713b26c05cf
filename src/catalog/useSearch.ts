import { type InfiniteData, useInfiniteQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { QUERIES } from '../net/QUERIES';
import { useContextParams } from '../shopping/useContextParams';
import { useCurrentContext } from '../shopping/useCurrentContext';
import { useGroceryStore } from '../stores/useGroceryStore';
import type { SearchQuery } from './queryBuilder';
import { setSearchBarCount } from './request/searchBarCount';
import { sendSearchRequest } from './request/sendSearchRequest';
import type { SearchResult } from './SearchResult';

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
    experiment_variant: last?.experiment_variant,
  };
}
const NOTHING = mergePages({ pages: [] });

/** The pages of a search that have come so far. All who ask for the same query share its requests. */
export function useSearch(query: SearchQuery | undefined, { enabled = true } = {}) {
  const { store_location_id } = useContextParams();
  const { isOrderContext } = useCurrentContext();
  const isGrocery = useGroceryStore().store.grocery;
  const { data, isLoading, isLoadingError, hasNextPage, fetchNextPage, refetch } = useInfiniteQuery(
    {
      queryKey: [QUERIES.SEARCH, query, { store_location_id, isOrderContext }],
      queryFn: ({ pageParam }) => {
        if (query!.usedSearchBar && isGrocery) setSearchBarCount().catch(NOOP);
        return sendSearchRequest(query!, pageParam);
      },
      initialPageParam: 1,
      getNextPageParam: nextPageAfter,
      select: mergePages,
      staleTime: TIME_IN_MILLISECONDS.DAY,
      enabled: Boolean(query && enabled && store_location_id),
    },
  );
  return {
    ...(data ?? NOTHING),
    isLoading,
    /** The first page failed. Whoever begins to use the search after that asks again, as `retry` does. */
    isError: isLoadingError,
    retry: () => void refetch(),
    canFetchMore: hasNextPage,
    /** Asks for the next page, unless that is on its way; after a failure, for the same one. */
    fetchMore: () => {
      if (hasNextPage) void fetchNextPage({ cancelRefetch: false });
    },
  };
}
