import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ACTION_SHEET, MESSAGE_EDUCATIONAL_ACTION_SHEET } from '../../analytics/vocabulary';
import { NavigationService } from '../../navigation/NavigationService';
import { openAddress } from '../../platform/openAddress';
import type { OrderRecord } from '../OrderRecord';
import {
  getDidViewEducationalActionSheet,
  setEducationalSheetViewedForOrderId,
} from './educationalSheetViewed';
import { getSMSLink, type Introduction } from './getSMSLink';
import {
  buildActionSheetButtonClickedAnalytics,
  buildMessageShopperStartedAnalytics,
} from './messagingAnalytics';

/** An order's first message follows a sheet that explains it, and introduces the customer. Later ones open empty. */
export async function messageShopper(order: OrderRecord, introduction: Introduction) {
  const orderId = order.id;
  const isFirst = !(await getDidViewEducationalActionSheet(orderId));
  const link = getSMSLink({
    ...introduction,
    phoneNumber: order.mask_phone_number ?? '',
    shouldPopulateMessage: isFirst,
  });
  AnalyticsService.track(
    MESSAGE_EDUCATIONAL_ACTION_SHEET.MESSAGE_SHOPPER_STARTED,
    buildMessageShopperStartedAnalytics({
      orderId,
      orderStatus: order.status,
      nativeSMSappLink: link,
    }),
  );
  if (isFirst) {
    const shouldOpenSMS = await NavigationService.pushAndWait('MessagingShopperActionSheet');
    if (shouldOpenSMS === undefined) return; // dismissed, which is not "Cancel"
    AnalyticsService.track(
      ACTION_SHEET.BUTTON_CLICKED,
      buildActionSheetButtonClickedAnalytics({ orderId, shouldOpenSMS }),
    );
    if (!shouldOpenSMS) return;
    await setEducationalSheetViewedForOrderId(orderId);
  }
  await openAddress(link);
}
