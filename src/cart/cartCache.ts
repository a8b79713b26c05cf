import { FetchService } from '../net/FetchService';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { isProduct } from '../products/productKinds';
import type { StoreParams } from '../shopping/shopSelectors';
import { type CartRecord, defaultState } from './CartRecord';

/** A customer has one cart at each store location. Without `shop`, the one in use. */
export const cartKey = (shop: StoreParams = FetchService.getStoreParams()) =>
  [QUERIES.CART, shop.store_location_id, shop.user_id] as const;
export type CartKey = ReturnType<typeof cartKey>;

export const isCartInUse = (key: CartKey) => String(key) === String(cartKey());

/** The cart as the screens show it now. Asks no server. */
export const getCart = (key = cartKey()) =>
  queryClient.getQueryData<CartRecord>(key) ?? defaultState;

/** Not before the cart in use was first read or changed. */
export const isCartKnown = () => queryClient.getQueryData(cartKey()) !== undefined;

/** The categories of the promotions that the cart's products belong to, each once. Nobody asks for them yet. */
export function getCartPromotionIds() {
  const lines = [...getCart().products.values()].filter(isProduct);
  return [...new Set(lines.flatMap(({ promotion }) => (promotion ? [promotion.category_id] : [])))];
}
