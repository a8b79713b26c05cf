import { ORDER_DELIVERY_TYPES } from '../config/constants';
import type { StoreChoice } from './StoreChoice';

/** What the choice of a store says of the address that it serves. */
export const deliveryOf = ({ store, isPickup }: StoreChoice) =>
  isPickup
    ? {
        order_delivery_type: ORDER_DELIVERY_TYPES.PICKUP,
        pickup_store_location_id: store.store_location_id,
      }
    : { order_delivery_type: ORDER_DELIVERY_TYPES.STANDARD, pickup_store_location_id: undefined };
