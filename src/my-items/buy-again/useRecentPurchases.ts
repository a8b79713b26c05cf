import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { getPastOrders } from '../../orders/ordersSelectors';
import { fetchBuyAgain } from '../buyAgainActions';
import { getBuyAgainState } from '../buyAgainSelectors';

const RECENT = 30 * TIME_IN_MILLISECONDS.MINUTE;

/** Prices change and orders are delivered: an older list is read again when the customer comes back to it. */
export function useRecentPurchases() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { readAt } = useSelector(getBuyAgainState);
  const delivered = useSelector(getPastOrders).map((order) => Date.parse(order.delivered_at ?? ''));
  const refresh = useEffectEvent(() => {
    const isOld = Date.now() - readAt > RECENT || delivered.some((time) => time > readAt);
    if (readAt && isOld) dispatch(fetchBuyAgain());
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);
}
