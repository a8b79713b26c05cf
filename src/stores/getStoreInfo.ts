import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { fillPath } from '../net/fillPath';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import type { StoreInfo } from './StoreInfo';

async function fetchStoreInfo(storeId: number) {
  const { body } = await fetchWithAuth<StoreInfo | ''>(fillPath(ENDPOINT.GET_STORE_INFO, storeId));
  return body || null;
}

export const storeInfoQuery = (storeId: number | null | undefined) => ({
  queryKey: [QUERIES.STORE_INFO, storeId],
  queryFn: () => fetchStoreInfo(storeId!),
});

/** One store, as the server knows it now. */
export const getStoreInfo = (storeId: number) => queryClient.fetchQuery(storeInfoQuery(storeId));
