import { useSelector } from 'react-redux';
import { getIsUpdatingOpenOrderProduct } from '../orders/ordersSelectors';
import { useCartProducts } from './useCartProducts';

/** The cart is being read, or an edit of the open order is under way. Not for tiles: it turns at every read. */
export function useIsUpdating() {
  const { isFetching } = useCartProducts();
  return useSelector(getIsUpdatingOpenOrderProduct) || isFetching;
}
