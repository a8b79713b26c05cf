import { ORDER_STATUS } from '../../../config/constants';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { wallClock } from '../../../text/wallClock';
import type { OrderRecord } from '../../OrderRecord';
import { isOrderCancelled } from '../../record/orderStatuses';
import { getShopperName } from '../../shopper/getShopperName';
import type { ShopperProfile } from '../../shopper/useShopperProfileQuery';

/** What is happening to an order, in a sentence. Empty when the date or the window that it would name is missing. */
export function getStatusText(order: OrderRecord, window: string, profile?: ShopperProfile | null) {
  if (isOrderCancelled(order.status)) return cancelledText(order);
  const name = getShopperName(order.driver?.name, profile);
  switch (order.status) {
    case ORDER_STATUS.CLAIMED: {
      const isNamed = name !== TEXT.YOUR_SHOPPER;
      return format(
        isNamed ? TEXT.RECEIPT_STATUS_CLAIMED : TEXT.NO_SHOPPER_RECEIPT_STATUS_CLAIMED,
        name,
      );
    }
    case ORDER_STATUS.SHOPPING:
      return format(TEXT.RECEIPT_STATUS_SHOPPING, name);
    case ORDER_STATUS.PROCESSED: {
      if (order.shop_only) return pickupText(order, name, window);
      const text = order.early_delivery
        ? TEXT.RECEIPT_STATUS_PROCESSED_EARLY_DELIVERY
        : TEXT.RECEIPT_STATUS_PROCESSED;
      return window && format(text, name, window);
    }
    case ORDER_STATUS.READY_FOR_PICKUP:
      return pickupText(order, name, window);
    case ORDER_STATUS.DELIVERED:
      return deliveredText(order, name);
    default:
      return TEXT.RECEIPT_STATUS_OPEN;
  }
}

function pickupText({ driver }: OrderRecord, name: string, window: string) {
  const whom = driver?.name ? name : TEXT.YOUR_SHOPPER.toLowerCase();
  return window && format(TEXT.RECEIPT_STATUS_READY_FOR_PICKUP, whom, window);
}

const twoDigits = (day: number) => String(day).padStart(2, '0');

function deliveredText(order: OrderRecord, name: string) {
  const { delivered_at, customer_address: address, shop_only } = order;
  const at = wallClock(delivered_at);
  if (!at) return '';
  const street = [address?.street1, address?.street2].filter(Boolean).join(' ');
  const date = `${at.month} ${twoDigits(at.day)}, ${at.year}, ${at.time} ${at.period.toUpperCase()}`;
  return shop_only
    ? format(TEXT.RECEIPT_STATUS_PICKED_UP, street, date)
    : format(TEXT.RECEIPT_STATUS_DELIVERED, name, street, date);
}

function cancelledText({ cancelled_at }: OrderRecord) {
  const at = wallClock(cancelled_at);
  if (!at) return '';
  return format(TEXT.RECEIPT_STATUS_CANCELLED, `${at.month}. ${twoDigits(at.day)}, ${at.year}`);
}
