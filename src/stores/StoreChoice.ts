import type { DeliveryStore, PickupLocation } from './AvailableStores';
import type { StoreInfo } from './StoreInfo';

/** A store that delivers, or a place to pick up from. */
export type StoreChoice =
  | { store: DeliveryStore | StoreInfo; isPickup?: false }
  | { store: PickupLocation; isPickup: true };
