import type { AddressMap } from '../addresses/CustomerAddress';
import { ORDER_DELIVERY_TYPES } from '../config/constants';
import { getOpenOrder } from '../orders/ordersSelectors';
import type { RootState } from '../state/rootReducer';
import { getGroceryStore } from '../stores/groceryStoreSelectors';
import { padZip } from '../text/padZip';
import { getDefaultShoppingAddressId, getUserId } from '../user/userSelectors';
import { getIsCurrentContextOrder } from './contextSelectors';

/** Who shops where, and so which products, prices and offers there are. What is not known is absent. */
export interface StoreParams {
  user_id?: number;
  metro_id?: number;
  store_id?: number;
  store_location_id?: number;
  /** Five digits. */
  zip?: string;
}

/** Where the cart is filled. Each location has one of its own. */
export function getCartShop(state: RootState, addresses: AddressMap | undefined): StoreParams {
  const { metro_id, store_id } = getGroceryStore(state);
  const address = addresses?.get(getDefaultShoppingAddressId(state) ?? 0);
  return {
    user_id: getUserId(state),
    metro_id: metro_id ?? undefined,
    store_id: store_id ?? undefined,
    store_location_id: getCartLocation(state, addresses) ?? undefined,
    zip: padZip(address?.zip_code),
  };
}

/** Who picks up does so at the location of their address: until the addresses are loaded, nobody knows which. */
function getCartLocation(state: RootState, addresses: AddressMap | undefined) {
  const { deliveryPreference, store_location_id } = getGroceryStore(state);
  if (deliveryPreference !== ORDER_DELIVERY_TYPES.PICKUP) return store_location_id;
  if (!addresses) return undefined;
  const address = addresses.get(getDefaultShoppingAddressId(state) ?? 0);
  return address?.pickup_store_location_id || store_location_id;
}

/** Where that is filled which product controls change now: the cart, or the open order. */
export function getShop(state: RootState, addresses: AddressMap | undefined): StoreParams {
  const order = getIsCurrentContextOrder(state) ? getOpenOrder(state) : undefined;
  if (!order) return getCartShop(state, addresses);
  return {
    user_id: getUserId(state),
    metro_id: order.store?.metro_id,
    store_id: order.store?.store_id,
    store_location_id: order.store?.store_location_id,
    zip: padZip(order.customer_address?.zip_code),
  };
}
