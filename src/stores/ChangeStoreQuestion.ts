import type { GroceryStoreState } from './groceryStoreReducer';
import type { StoreInfo } from './StoreInfo';

/** Both sides of a change of store that a link asks for. */
export interface StoreComparison {
  /** The store delivers to the customer's address. */
  isStoreInMetro: boolean;
  storeInfo: StoreInfo;
  currentStore: GroceryStoreState;
}
/** What the customer is asked then. */
export interface ChangeStoreQuestion extends StoreComparison {
  title: string;
  subtitle: string;
  confirmButtonText: string;
  /** Opens what the link names, once the customer shops there. */
  onConfirm?: () => unknown;
}
