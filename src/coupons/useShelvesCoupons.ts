import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { putShelvesCouponsInGlobalState, type ShelfWithCoupons } from './couponsActions';
import { getCartBasket, getOrderBasket } from './couponsSelectors';

/** Keeps the coupons of the shelves that are shown in the wallet of the cart, or of the open order. */
export function useShelvesCoupons(shelves: ShelfWithCoupons[] | undefined, isOrderContext = false) {
  const dispatch = useDispatch();
  const basket = useSelector(isOrderContext ? getOrderBasket : getCartBasket);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (shelves && isFocused) dispatch(putShelvesCouponsInGlobalState({ shelves, basket }));
  }, [shelves, basket, isFocused, dispatch]);
}
