import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getGroceryStore } from '../stores/groceryStoreSelectors';
import { putShelvesCouponsInGlobalState, type ShelfWithCoupons } from './couponsActions';

/**
 * Keeps the coupons of these shelves in the wallet. Every change of store empties it, also one after which the
 * shelves come from the cache. Give nothing while the shelves on screen are still the former store's.
 */
export function useShelvesCoupons(shelves: ShelfWithCoupons[] | undefined, isOrderContext = false) {
  const dispatch = useDispatch();
  const groceryStore = useSelector(getGroceryStore);
  useEffect(() => {
    if (shelves) dispatch(putShelvesCouponsInGlobalState({ shelves, isOrderContext }));
  }, [shelves, isOrderContext, groceryStore, dispatch]);
}
