import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { FetchService } from '../net/FetchService';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { normalizeProduct } from '../products/normalizeProduct';
import type { ProductRecord } from '../products/ProductRecord';
import type { ServerProduct } from '../products/ServerProduct';
import type { StoreParams } from '../shopping/shopSelectors';

/** The products of these ids that a store has now. */
export const productsQuery = (
  ids: number[],
  { metro_id, store_id, store_location_id }: StoreParams,
) => ({
  queryKey: [QUERIES.ZARVO_PRODUCT, store_location_id, ...ids],
  queryFn: async () => {
    const { body } = await fetchWithAuth<{ hits?: ServerProduct[] | null }>(
      ENDPOINT.ZARVO_PRODUCTS,
      {
        method: 'POST',
        body: JSON.stringify({ product_ids: ids, store_id, store_location_id, metro_id }),
      },
    );
    return (body.hits ?? []).map(normalizeProduct);
  },
  staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
});

/** Those of the store that the customer shops at. */
export async function getZarvoProducts(ids: number[] = []): Promise<ProductRecord[]> {
  const shop = FetchService.getStoreParams();
  if (!ids.length || !shop.store_location_id) return [];
  return queryClient.fetchQuery(productsQuery(ids, shop));
}
