import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useActionTrace } from '../../analytics/useActionTrace';
import type { TipChoice } from '../../checkout/ShopperTipOptions';
import { ACTION_TRACING, ORDER_STATUS } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { useIsStillOpen } from '../../navigation/useIsStillOpen';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { updateOpenOrderTip, updateTip } from '../ordersActions';
import { getIsUpdatingOpenOrderTip, getOrderById } from '../ordersSelectors';

/** The tip of a delivered order leads on to its rating. Any other closes the screen. */
export function useSaveTip(orderId: number) {
  const dispatch = useDispatch();
  const close = useRemoveRoute();
  const isStillOpen = useIsStillOpen();
  const order = useSelector(getOrderById(orderId)) ?? { id: orderId, status: '' };
  const isSavingPreTip = useSelector(getIsUpdatingOpenOrderTip);
  const [isSavingTip, setIsSavingTip] = useState(false);
  const [hasTried, setHasTried] = useState(false);
  useActionTrace(ACTION_TRACING.UPDATING_ORDER_TIP_ACTION, {
    startCondition: isSavingPreTip,
    stopCondition: !isSavingPreTip,
  });

  function end() {
    setIsSavingTip(false);
    setHasTried(true);
  }
  function goToRating() {
    end();
    if (isStillOpen()) NavigationService.navigate('OrderRating', { orderId });
  }
  function save({ value, isCustomTip }: TipChoice) {
    if (order.status !== ORDER_STATUS.DELIVERED) {
      dispatch(updateOpenOrderTip(order, value, isCustomTip, close));
      return;
    }
    setIsSavingTip(true);
    dispatch(updateTip(order, value, isCustomTip, goToRating, end));
  }
  return { save, isSaving: isSavingPreTip || isSavingTip, hasTried };
}
