import type { ProductRecord } from '../products/ProductRecord';
import { CART } from '../state/actionTypes';
import type { CartRecord } from './CartRecord';
import type { CartItem } from './CustomItem';

/** The cart lies in the query cache. These actions tell the rest of the app what happens to it. */
export type CartAction =
  | {
      /** A whole cart has come from the server. */
      type: typeof CART.CART_SUCCESS;
      payload: Omit<CartRecord, 'products'> & { products: ProductRecord[] };
    }
  | { type: typeof CART.CART_FAILURE; payload: unknown }
  /** A line is about to change. After a change that failed, the opposite action follows. */
  | { type: typeof CART.CART_ADD; payload: { product: CartItem } }
  | { type: typeof CART.CART_REMOVE; payload: { product: CartItem } };

export const cartSuccess = (cart: CartRecord): CartAction => ({
  type: CART.CART_SUCCESS,
  payload: { ...cart, products: [...cart.products.values()] },
});
export const cartLineChange = (isAdd: boolean, product: CartItem): CartAction => ({
  type: isAdd ? CART.CART_ADD : CART.CART_REMOVE,
  payload: { product },
});
