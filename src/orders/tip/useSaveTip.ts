import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useActionTrace } from '../../analytics/useActionTrace';
import type { TipChoice } from '../../checkout/ShopperTipOptions';
import { ACTION_TRACING, ORDER_STATUS } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { useIsStillOpen } from '../../navigation/useIsStillOpen';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { updateOpenOrderTip, updateTip } from '../ordersActions';
import { getIsSendingTip, getIsUpdatingOpenOrderTip, getOrderById } from '../ordersSelectors';

/** The tip of a delivered order leads on to its rating. Any other closes the screen. */
export function useSaveTip(orderId: number) {
  const dispatch = useDispatch();
  const close = useRemoveRoute();
  const isStillOpen = useIsStillOpen();
  const order = useSelector(getOrderById(orderId)) ?? { id: orderId, status: '' };
  const isSavingPreTip = useSelector(getIsUpdatingOpenOrderTip);
  const isSaving = useSelector(getIsSendingTip) || isSavingPreTip;
  const [saves, setSaves] = useState(0);
  useActionTrace(ACTION_TRACING.UPDATING_ORDER_TIP_ACTION, {
    startCondition: isSavingPreTip,
    stopCondition: !isSavingPreTip,
  });

  function goToRating() {
    if (isStillOpen()) NavigationService.navigate('OrderRating', { orderId });
  }
  function save({ value, isCustomTip }: TipChoice) {
    if (order.status === ORDER_STATUS.DELIVERED)
      dispatch(updateTip(order, value, isCustomTip, goToRating));
    else dispatch(updateOpenOrderTip(order, value, isCustomTip, close));
    setSaves(saves + 1);
  }
  return { save, isSaving, hasSaveEnded: saves > (isSaving ? 1 : 0) };
}
