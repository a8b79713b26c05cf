import { ENDPOINT } from '../net/ENDPOINT';
import { fillPath } from '../net/fillPath';
import { PatchConfig } from '../net/RequestConfig';
import type { CustomerRecord } from '../user/CustomerRecord';

interface Choice {
  store_id: number;
  default_shopping_address_id?: number;
  order_delivery_type: CustomerRecord['order_delivery_type'];
  pickup_store_location_id?: number;
}
export const selectStore = (userId: number, choice: Choice) =>
  PatchConfig({ endpoint: fillPath(ENDPOINT.GROCERY_STORE, userId), payload: choice });
