import type { SOFT_PROMPT_RESPONSES } from '../config/constants';
import { PUSH_NOTIFICATIONS } from '../state/actionTypes';

/** What the customer said to the app's own question. */
export type SoftPromptResponse = keyof typeof SOFT_PROMPT_RESPONSES;

export type PushNotificationsAction =
  | {
      type:
        | typeof PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_INITIALIZE
        | typeof PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_LOGOUT;
    }
  | {
      type: typeof PUSH_NOTIFICATIONS.SHOW_SOFT_PROMPT_ACTION_SHEET;
      payload: { onClose: () => void };
    }
  | { type: typeof PUSH_NOTIFICATIONS.SOFT_PROMPT_RESPONSE; payload: SoftPromptResponse };

export const initializePushNotifications = (): PushNotificationsAction => ({
  type: PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_INITIALIZE,
});
export const logoutPushNotifications = (): PushNotificationsAction => ({
  type: PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_LOGOUT,
});
/** Asks in the app's own words, before the system asks its one question. `onClose` runs in every case. */
export const showSoftPrompt = (onClose: () => void): PushNotificationsAction => ({
  type: PUSH_NOTIFICATIONS.SHOW_SOFT_PROMPT_ACTION_SHEET,
  payload: { onClose },
});
export const softPromptResponse = (response: SoftPromptResponse): PushNotificationsAction => ({
  type: PUSH_NOTIFICATIONS.SOFT_PROMPT_RESPONSE,
  payload: response,
});
