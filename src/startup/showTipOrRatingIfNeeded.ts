import { ORDER_STATUS } from '../config/constants';
import { NavigationService } from '../navigation/NavigationService';
import { canRate } from '../orders/canRate';
import { getLastOrder } from '../orders/ordersSelectors';
import { store } from '../state/store';

/** Asks for a tip for the last delivery, else for a rating. False when there is nothing to ask. */
export async function showTipOrRatingIfNeeded() {
  const order = getLastOrder(store.getState());
  const isRated = order?.rating?.rating || order?.shopper_rating?.rating;
  if (order?.status !== ORDER_STATUS.DELIVERED || isRated) return false;

  const orderId = order.id;
  if (order.tippable && !order.has_tipped)
    NavigationService.navigate('ShopperOrderTip', { orderId, hideBackButton: true });
  else if (canRate(order)) NavigationService.navigate('OrderRating', { orderId });
  else return false;
  return true;
}
