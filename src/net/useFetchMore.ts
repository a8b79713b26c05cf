import type { UseInfiniteQueryResult } from '@tanstack/react-query';

/**
 * Loads the next page of an endless list, unless it is on its way. A list tells only once that its end was reached:
 * that is remembered while the pages that are there are read anew.
 */
export function useFetchMore(query: UseInfiniteQueryResult<unknown, unknown>) {
  const { hasNextPage, isRefetching, fetchNextPage } = query;
  const loadNext = () => fetchNextPage({ cancelRefetch: false });
  return () => {
    if (hasNextPage) void loadNext().then(() => (isRefetching ? loadNext() : undefined));
  };
}
