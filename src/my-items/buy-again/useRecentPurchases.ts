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

/** Prices change and orders are delivered: an older list is read again when the customer comes back to it. */
export function useRecentPurchases() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { readAt } = useSelector(getBuyAgainState);
  const hasNews = useSelector(getPastOrders).some(
    ({ delivered_at }) => Date.parse(delivered_at ?? '') > readAt,
  );
  const refresh = useEffectEvent(() => {
    if (readAt && (hasNews || Date.now() - readAt > RECENT)) dispatch(fetchBuyAgain());
  });
  useEffect(() => {
    if (!isFocused) return undefined;
    refresh();
    return subscribeToAction(APP_LIFECYCLE.APP_RESUME, () => refresh());
  }, [isFocused, hasNews]);
}
