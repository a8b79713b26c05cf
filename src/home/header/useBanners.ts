import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useCartShop } from '../../shopping/useShop';

async function bannersQuery(shop: StoreParams) {
  const { body } = await fetchWithAuth<{ banners?: { text: string }[] } | undefined>(
    ENDPOINT.BANNERS_FETCH,
    { params: { ...shop } },
  );
  return { banners: body?.banners ?? [] };
}

/** What the service announces to the customers of this store. */
export function useBanners() {
  const shop = useCartShop();
  const { store_id, metro_id } = shop;
  return useQuery({
    queryKey: [QUERIES.BANNERS, store_id, metro_id],
    queryFn: () => bannersQuery(shop),
    enabled: Boolean(store_id && metro_id),
    staleTime: 10 * TIME_IN_MILLISECONDS.MINUTE,
  });
}
