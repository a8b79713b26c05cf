import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { QUERIES } from '../net/QUERIES';
import { getUserId } from '../user/userSelectors';
import { getPreferredShopper, getPreferredShoppers } from './preferredShopperRequests';

export const usePreferredShoppersQuery = () =>
  useInfiniteQuery({
    queryKey: [QUERIES.PREFERRED_SHOPPERS],
    queryFn: ({ pageParam }) => getPreferredShoppers(pageParam),
    initialPageParam: 1,
    getNextPageParam: ({ pagination: { page, total_pages } }) =>
      page < total_pages ? page + 1 : undefined,
  });

/** Ask `isPreferred` about its data: a pairing that was removed comes too. */
export function useGetPreferredShopper(shopperId: number | null | undefined) {
  const customerId = useSelector(getUserId);
  return useQuery({
    queryKey: [QUERIES.PREFERRED_SHOPPERS, customerId, shopperId],
    queryFn: () => getPreferredShopper(customerId, shopperId),
  });
}
