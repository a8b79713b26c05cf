import { useDispatch, useSelector } from 'react-redux';
import { ORDER_DELIVERY_TYPES } from '../config/constants';
import { useCartShop } from '../shopping/useShop';
import { changeStoreAction, type StoreChange } from './groceryStoreActions';
import { getGroceryStore } from './groceryStoreSelectors';

/** The store that the customer shops at, with the location in use, and the way to another one. */
export function useGroceryStore() {
  const dispatch = useDispatch();
  const store = useSelector(getGroceryStore);
  const { store_location_id } = useCartShop();
  return {
    store: { ...store, store_location_id },
    isPickup: store.deliveryPreference === ORDER_DELIVERY_TYPES.PICKUP,
    changeStore: (change: StoreChange) => void dispatch(changeStoreAction(change)),
  };
}
