import { showOkAlert } from '../../components/overlays/alerts';
import type { PushNotificationPayload } from '../../platform/push';

const isText = (part: unknown) => typeof part === 'string' && part !== '';

/** The phone shows notifications only while the app is not in front. */
export function showNotification(payload: PushNotificationPayload) {
  const { title, message, alert, body } =
    typeof payload === 'string' ? { message: payload } : payload;
  const text = [message, alert, body].find(isText) as string | undefined;
  if (text) void showOkAlert({ title: isText(title) ? (title as string) : '', body: text });
}
