import { Platform } from '../../platform/Platform';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

export interface Introduction {
  memberFirstName: string;
  driverFirstName: string;
  window: string;
  storeName: string;
}

/** Opens a text message to that number, with the introduction or empty. */
export function getSMSLink({
  phoneNumber,
  shouldPopulateMessage,
  driverFirstName,
  memberFirstName,
  window,
  storeName,
}: Introduction & { phoneNumber: string; shouldPopulateMessage: boolean }) {
  const message = shouldPopulateMessage
    ? format(TEXT.MEMBER_INTRO_MESSAGE, driverFirstName, memberFirstName, window, storeName)
    : '';
  return `sms:${phoneNumber}${Platform.OS === 'ios' ? '&' : '?'}body=${encodeURIComponent(message)}`;
}
