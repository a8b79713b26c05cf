import { PUSH_NOTIFICATIONS } from '../state/actionTypes';

export type PushNotificationsAction =
  | {
      type:
        | typeof PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_INITIALIZE
        | typeof PUSH_NOTIFICATIONS.PUSH_NOTIFICATIONS_LOGOUT;
    }
  | {
      type: typeof PUSH_NOTIFICATIONS.SHOW_SOFT_PROMPT_ACTION_SHEET;
      payload: { onClose: () => void };
    };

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
