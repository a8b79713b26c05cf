import { ORDER_STAGES } from '../../analytics/vocabulary';
import { ORDER_STATUS } from '../../config/constants';

export const EDUCATION_SHEET = { action_sheet_name: 'message_shopper_edu', location: 'post_order' };

export const buildMessageShopperStartedAnalytics = (message: {
  orderId: number;
  orderStatus: string;
  nativeSMSappLink: string;
}) => ({
  order_id: message.orderId,
  order_stage:
    message.orderStatus === ORDER_STATUS.PROCESSED
      ? 'shopper_on_the_way'
      : ORDER_STAGES.ORDER_SHOPPING,
  deeplink: message.nativeSMSappLink,
});

export const buildActionSheetButtonClickedAnalytics = (answer: {
  orderId: number;
  shouldOpenSMS: boolean;
}) => ({
  ...EDUCATION_SHEET,
  content: answer.shouldOpenSMS ? 'start_message' : 'cancel_message',
  order_id: answer.orderId,
});
