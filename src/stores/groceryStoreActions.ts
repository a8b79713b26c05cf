import type { CustomerAddress } from '../addresses/CustomerAddress';
import { GROCERY_STORE } from '../state/actionTypes';
import type { CustomerRecord } from '../user/CustomerRecord';
import type { StoreChoice } from './StoreChoice';

export type StoreChange = StoreChoice & {
  /** The address to shop for; without it the current one. */
  address?: Partial<CustomerAddress>;
  /** Called after the change, unless it fails or another one follows first. */
  successNavigation?: () => unknown;
};
export type GroceryStoreAction =
  | { type: typeof GROCERY_STORE.GROCERY_STORE_CHANGE_REQUEST; payload: StoreChange }
  | {
      type: typeof GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS;
      /** The answer to a change of store is the customer's whole record. */
      payload: { address: Partial<CustomerAddress>; user: CustomerRecord };
    }
  | { type: typeof GROCERY_STORE.GROCERY_STORE_CHANGE_FAILURE; payload: { error: unknown } };

export const changeStoreAction = (change: StoreChange): GroceryStoreAction => ({
  type: GROCERY_STORE.GROCERY_STORE_CHANGE_REQUEST,
  payload: change,
});
