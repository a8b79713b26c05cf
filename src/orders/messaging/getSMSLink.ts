import { Platform } from '../../platform/Platform';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

export interface Introduction {
  memberFirstName: string;
  driverFirstName: string;
  window: string;
  storeName: string;
}

/**
 * Opens a text message to that number, with the introduction or empty. Its blanks are plain: a single no-break space
 * would make two messages of it.
 */
export function getSMSLink({
  phoneNumber,
  shouldPopulateMessage,
  driverFirstName,
  memberFirstName,
  window,
  storeName,
}: Introduction & { phoneNumber: string; shouldPopulateMessage: boolean }) {
  const message = shouldPopulateMessage
    ? format(
        TEXT.MEMBER_INTRO_MESSAGE,
        driverFirstName,
        memberFirstName,
        window,
        storeName,
      ).replace(/\u00a0/g, ' ')
    : '';
  return `sms:${phoneNumber}${Platform.OS === 'ios' ? '&' : '?'}body=${encodeURIComponent(message)}`;
}
