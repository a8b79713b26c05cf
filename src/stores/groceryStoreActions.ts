import type { GROCERY_STORE } from '../state/actionTypes';
import type { CustomerRecord } from '../user/CustomerRecord';

/** The answer to a change of store is the customer's whole record. */
export type GroceryStoreAction = {
  type: typeof GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS;
  payload: { user: CustomerRecord };
};
