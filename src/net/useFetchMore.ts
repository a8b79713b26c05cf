import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';
import { onNetworkReturn } from '../platform/onNetworkReturn';

/**
 * Loads the next page of an endless list, unless it is on its way. A list tells only once that its end was reached:
 * that is remembered while the pages that are there are read anew, and until the network is back.
 */
export function useFetchMore(query: UseInfiniteQueryResult<unknown, unknown>) {
  const { hasNextPage, isRefetching, fetchNextPage } = query;
  const isMissing = useRef(false);
  const loadNext = () => fetchNextPage({ cancelRefetch: false });
  const fetchMore = async () => {
    if (!hasNextPage) return;
    const answer = await loadNext();
    isMissing.current = (isRefetching ? await loadNext() : answer).isError;
  };
  const goOn = useEffectEvent(() => {
    if (isMissing.current) void fetchMore();
  });
  useEffect(() => onNetworkReturn(goOn), []);
  return () => void fetchMore();
}
