import { useInfiniteQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import type { ServerRequestsPage, SpecialRequestsPage } from './SpecialRequestRecord';

async function fetchPage(pageParam: number): Promise<SpecialRequestsPage> {
  const { body } = await fetchWithAuth<ServerRequestsPage>(ENDPOINT.SPECIAL_REQUESTS, {
    params: { page: pageParam },
  });
  return { ...body, results: body.results ?? [], pageParam };
}

/** The list is the customer's, the same at every store; but without a store nobody needs it. */
export const useSpecialRequestsInfiniteQuery = (storeLocationId: number | null | undefined) =>
  useInfiniteQuery({
    queryKey: [QUERIES.SPECIAL_REQUESTS],
    queryFn: ({ pageParam }) => fetchPage(pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ page, total_pages }) => (page < total_pages ? page + 1 : undefined),
    enabled: !!storeLocationId,
    staleTime: 10 * TIME_IN_MILLISECONDS.MINUTE,
  });
