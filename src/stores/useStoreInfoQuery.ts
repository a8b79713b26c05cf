import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { storeInfoQuery } from './getStoreInfo';

/** One store, whether or not the customer shops there. Without an id nothing is asked. No screen shows one yet. */
export const useStoreInfoQuery = (storeId: number | null | undefined) =>
  useQuery({
    ...storeInfoQuery(storeId),
    enabled: Boolean(storeId),
    staleTime: 24 * TIME_IN_MILLISECONDS.MINUTE,
  });
