import { useGroceryStore } from '../../stores/useGroceryStore';
import type { OrderRecord } from '../OrderRecord';

/** Products belong to one location of a store: those of an order from elsewhere can be neither opened nor added. */
export function useIsOfCurrentStore(order: Partial<OrderRecord> | undefined) {
  const { store } = useGroceryStore();
  return !!order?.store && order.store.store_location_id === store.store_location_id;
}
