import type { GroceryStoreState } from './groceryStoreReducer';
import type { StoreInfo } from './StoreInfo';

/** What the customer is asked when a link names a page of another store. */
export interface ChangeStoreQuestion {
  title: string;
  subtitle: string;
  confirmButtonText: string;
  /** The other store delivers to the customer's address. */
  isStoreInMetro: boolean;
  storeInfo: StoreInfo;
  currentStore: GroceryStoreState;
  /** Opens the page, once the customer shops there. */
  onConfirm?: () => unknown;
}
