import { ORDER_STATUS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { isOrderCancelled } from '../record/orderStatuses';

/** The stage that an order has reached. */
export function getTitle({ status, shop_only }: OrderRecord) {
  if (isOrderCancelled(status)) return TEXT.RECEIPT_TITLE_CANCELLED;
  switch (status) {
    case ORDER_STATUS.CLAIMED:
      return TEXT.RECEIPT_TITLE_CLAIMED;
    case ORDER_STATUS.SHOPPING:
      return TEXT.RECEIPT_TITLE_SHOPPING;
    case ORDER_STATUS.PROCESSED:
      return TEXT.RECEIPT_TITLE_PROCESSED;
    case ORDER_STATUS.READY_FOR_PICKUP:
      return TEXT.RECEIPT_TITLE_READY_FOR_PICKUP;
    case ORDER_STATUS.DELIVERED:
      return shop_only ? TEXT.RECEIPT_TITLE_PICKUP_COMPLETE : TEXT.RECEIPT_TITLE_DELIVERED;
    default:
      return TEXT.RECEIPT_TITLE_OPEN;
  }
}
