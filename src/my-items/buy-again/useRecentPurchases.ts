import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { getPastOrders } from '../../orders/ordersSelectors';
import { subscribeToAction } from '../../state/actionListeners';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { fetchBuyAgain } from '../buyAgainActions';
import { getBuyAgainState } from '../buyAgainSelectors';

const RECENT = 30 * TIME_IN_MILLISECONDS.MINUTE;

/** Prices change, orders are delivered, another device removes products: the list is read again behind what is shown. */
export function useRecentPurchases() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { readAt, readCount } = useSelector(getBuyAgainState);
  const hasNews = useSelector(getPastOrders).some(
    ({ delivered_at }) => Date.parse(delivered_at ?? '') > readAt,
  );
  const refresh = useEffectEvent((hasReturned: boolean) => {
    const isOld = hasReturned || !readCount || hasNews || Date.now() - readAt > RECENT;
    if (readAt && isOld) dispatch(fetchBuyAgain());
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    refresh(false);
    return subscribeToAction(APP_LIFECYCLE.APP_RESUME, () => refresh(true));
  }, [isFocused, hasNews]);
}
