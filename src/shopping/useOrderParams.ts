import { useSelector } from 'react-redux';
import { getOpenOrder } from '../orders/ordersSelectors';

/** The place of the store that shops the open order. No screen asks for it yet. */
export function useOrderParams() {
  const store = useSelector(getOpenOrder)?.store;
  return {
    metro_id: store?.metro_id,
    store_id: store?.store_id,
    store_location_id: store?.store_location_id,
  };
}
