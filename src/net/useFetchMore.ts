import { onlineManager, type UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

/**
 * Loads the next page of an endless list, unless it is on its way. A list tells only once that its end was reached:
 * that is remembered while the pages that are there are read anew, and until the network is back.
 */
export function useFetchMore(query: UseInfiniteQueryResult<unknown, unknown>) {
  const { hasNextPage, isRefetching, isFetchNextPageError, fetchNextPage } = query;
  const loadNext = () => fetchNextPage({ cancelRefetch: false });
  useEffect(() => {
    if (!isFetchNextPageError) return;
    return onlineManager.subscribe((isOnline) => {
      if (isOnline) void fetchNextPage({ cancelRefetch: false });
    });
  }, [isFetchNextPageError, fetchNextPage]);
  return () => {
    if (hasNextPage) void loadNext().then(() => (isRefetching ? loadNext() : undefined));
  };
}
