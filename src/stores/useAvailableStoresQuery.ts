import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { availableStoresQuery } from './getAvailableStores';

/** The stores that serve an address. Without an address nothing is asked. */
export const useAvailableStoresQuery = (addressId: number | null | undefined) =>
  useQuery({
    ...availableStoresQuery(addressId),
    enabled: Boolean(addressId),
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
  });
