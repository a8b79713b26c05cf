import { useDispatch, useSelector } from 'react-redux';
import { useCurrentAddress } from '../addresses/useCurrentAddress';
import { ORDER_DELIVERY_TYPES } from '../config/constants';
import type { RootState } from '../state/rootReducer';
import { changeStoreAction, type StoreChange } from './groceryStoreActions';
import { getGroceryStore, getStoreLocationInUse } from './groceryStoreSelectors';

/** The store that the customer shops at, with the location in use, and the way to another one. */
export function useGroceryStore() {
  const dispatch = useDispatch();
  const currentAddress = useCurrentAddress();
  const store = useSelector(getGroceryStore);
  const store_location_id = useSelector((state: RootState) =>
    getStoreLocationInUse(state, currentAddress),
  );
  return {
    store: { ...store, store_location_id },
    isPickup: store.deliveryPreference === ORDER_DELIVERY_TYPES.PICKUP,
    changeStore: (change: StoreChange) => void dispatch(changeStoreAction(change)),
  };
}
