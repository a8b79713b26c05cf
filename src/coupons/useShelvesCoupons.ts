import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { ShopHere } from '../shopping/useShopHere';
import { putShelvesCouponsInGlobalState, type ShelfWithCoupons } from './couponsActions';
import { getCartBasket, getOrderBasket } from './couponsSelectors';

/**
 * Keeps the coupons of these shelves in the wallet of the cart, whatever lies above them: a link may open one of them.
 * `here` is for a screen that stays as it was under others, where another cart or order may be filled.
 */
export function useShelvesCoupons(shelves: ShelfWithCoupons[] | undefined, here?: ShopHere) {
  const dispatch = useDispatch();
  const basket = useSelector(here?.isOrderContext ? getOrderBasket : getCartBasket);
  const isFocused = useIsFocused();
  const isCurrent = !here || isFocused;
  useEffect(() => {
    if (shelves && isCurrent) dispatch(putShelvesCouponsInGlobalState({ shelves, basket }));
  }, [shelves, basket, isCurrent, dispatch]);
}
