import { FetchService } from '../net/FetchService';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';

/** Of the store in use alone: asked now, another store's would be answered by this one. */
export function refetchCartShelves() {
  const { store_location_id } = FetchService.getStoreParams();
  void queryClient.refetchQueries({ queryKey: [QUERIES.CART_SHELF, store_location_id] });
}
