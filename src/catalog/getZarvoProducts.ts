import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { FetchService } from '../net/FetchService';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { normalizeProduct } from '../products/normalizeProduct';
import type { ProductRecord } from '../products/ProductRecord';
import type { ServerProduct } from '../products/ServerProduct';

/** The products of these ids that the customer's store has now. */
export async function getZarvoProducts(ids: number[] = []): Promise<ProductRecord[]> {
  const { metro_id, store_id, store_location_id } = FetchService.getStoreParams();
  if (!ids.length || !store_location_id) return [];
  return queryClient.fetchQuery({
    queryKey: [QUERIES.ZARVO_PRODUCT, store_location_id, ...ids],
    queryFn: async () => {
      const { body } = await fetchWithAuth<{ hits: ServerProduct[] }>(ENDPOINT.ZARVO_PRODUCTS, {
        method: 'POST',
        body: JSON.stringify({ product_ids: ids, store_id, store_location_id, metro_id }),
      });
      return body.hits.map(normalizeProduct);
    },
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
  });
}
