import { FetchService } from '../net/FetchService';
import { QUERIES } from '../net/QUERIES';
import { reloadQueries } from '../net/reloadQueries';

/** Of the store in use alone: those of another one are read when the customer is back there. */
export function refetchCartShelves() {
  const { store_location_id } = FetchService.getStoreParams();
  void reloadQueries([QUERIES.CART_SHELF, store_location_id]);
}
