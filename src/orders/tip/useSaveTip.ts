import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useActionTrace } from '../../analytics/useActionTrace';
import type { TipChoice } from '../../checkout/ShopperTipOptions';
import { ACTION_TRACING, ORDER_STATUS } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { canRate } from '../canRate';
import { updateOpenOrderTip, updateTip } from '../ordersActions';
import { getOrderById, getOrderProgress } from '../ordersSelectors';

/** The tip of a delivered order leads on to its stars, if they are not given yet. Any other closes the screen. */
export function useSaveTip(orderId: number) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const close = useRemoveRoute();
  const order = useSelector(getOrderById(orderId)) ?? { id: orderId, status: '' };
  const { isTipping = false } = useSelector(getOrderProgress(orderId));
  const [hasSaved, setHasSaved] = useState(false);
  useActionTrace(ACTION_TRACING.UPDATING_ORDER_TIP_ACTION, {
    startCondition: isTipping,
    stopCondition: !isTipping,
  });

  function goOn() {
    if (navigation.isFocused() && canRate(order))
      NavigationService.navigate('OrderRating', { orderId });
    else close();
  }
  function save({ value, isCustomTip }: TipChoice) {
    if (order.status === ORDER_STATUS.DELIVERED)
      dispatch(updateTip(order, value, isCustomTip, goOn));
    else dispatch(updateOpenOrderTip(order, value, isCustomTip, close));
    setHasSaved(true);
  }
  return { save, isSaving: isTipping, hasSaved };
}
