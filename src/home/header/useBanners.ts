import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithStoreParams } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { useGroceryStore } from '../../stores/useGroceryStore';

async function bannersQuery() {
  const { body } = await fetchWithStoreParams<{ banners?: { text: string }[] } | undefined>(
    ENDPOINT.BANNERS_FETCH,
  );
  return { banners: body?.banners ?? [] };
}

/** What the service announces to the customers of this store. */
export function useBanners() {
  const { store_id, metro_id } = useGroceryStore().store;
  return useQuery({
    queryKey: [QUERIES.BANNERS, store_id, metro_id],
    queryFn: bannersQuery,
    enabled: Boolean(store_id && metro_id),
    staleTime: 10 * TIME_IN_MILLISECONDS.MINUTE,
  });
}
