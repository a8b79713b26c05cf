import type { IconName } from '../../../components/icons/Icon';
import { ICONS } from '../../../components/icons/ICONS';
import { ORDER_STATUS } from '../../../config/constants';
import { TEXT } from '../../../text/TEXT';
import type { OrderRecord } from '../../OrderRecord';

type Stage = { key: string } & (
  | { hideRow: true }
  | {
      hideRow?: false;
      leftIcon: IconName;
      text: string;
      /** No path leads on from its row. */
      skipSpacer?: boolean;
    }
);

const CLAIMED: Stage = {
  key: ORDER_STATUS.CLAIMED,
  leftIcon: ICONS.ORDERS,
  text: TEXT.RECEIPT_TITLE_CLAIMED,
};
const SHOPPING: Stage = {
  key: ORDER_STATUS.SHOPPING,
  leftIcon: 'basket',
  text: TEXT.RECEIPT_TITLE_SHOPPING,
};

const deliveryProgressMap: Stage[] = [
  CLAIMED,
  SHOPPING,
  { key: ORDER_STATUS.PROCESSED, leftIcon: ICONS.TRUCK, text: TEXT.RECEIPT_TITLE_PROCESSED },
  {
    key: ORDER_STATUS.DELIVERED,
    leftIcon: ICONS.HOME,
    text: TEXT.TIMELINE_DELIVERY,
    skipSpacer: true,
  },
];
const pickupProgressMap: Stage[] = [
  CLAIMED,
  SHOPPING,
  {
    key: ORDER_STATUS.PROCESSED,
    leftIcon: ICONS.SHOPPING_CART,
    text: TEXT.RECEIPT_TITLE_PROCESSED,
  },
  {
    key: ORDER_STATUS.READY_FOR_PICKUP,
    leftIcon: ICONS.CHECK_CIRCLE,
    text: TEXT.RECEIPT_TITLE_READY_FOR_PICKUP,
    skipSpacer: true,
  },
  { key: ORDER_STATUS.DELIVERED, hideRow: true },
];

/** The stages still to come: all of them for a status that is none of them. */
export function getRemainingStatuses({ status, shop_only }: OrderRecord) {
  const stages = shop_only ? pickupProgressMap : deliveryProgressMap;
  return stages.slice(stages.findIndex(({ key }) => key === status) + 1);
}
