import { ORDER_STATUS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import { wallClock } from '../../text/wallClock';
import type { ServerOrder } from '../ServerOrder';
import { isOrderCancelled } from './orderStatuses';

/** The status line of the list: "Delivered Mar 5, 2024", "Arriving Today, 3-5pm". */
export function getOrderLabel(order: ServerOrder) {
  const { word, when } = getLabelParts(order);
  return `${word} ${when}`;
}

export function getLabelParts(order: ServerOrder) {
  if (isOrderCancelled(order.status)) {
    const day = order.cancelled_at ?? order.created_at ?? order.time_start;
    return { word: TEXT.VIEW_ORDERS_CANCELED, when: dayOf(day) };
  }
  if (order.status === ORDER_STATUS.DELIVERED) {
    const word = order.shop_only ? TEXT.VIEW_ORDERS_PICKED_UP : TEXT.VIEW_ORDERS_DELIVERED;
    return { word, when: dayOf(order.delivered_at) };
  }
  const word = order.shop_only ? TEXT.VIEW_ORDERS_PICKUP : TEXT.VIEW_ORDERS_ARRIVING;
  return { word, when: order.time_window ?? '' };
}

/** "Mar 5, 2024", in the device's zone. Empty for what is no instant. */
function dayOf(instant: string | null | undefined) {
  const date = wallClock(instant);
  return date ? `${date.month} ${date.day}, ${date.year}` : '';
}
