import { isPushPermissionsAllowed } from '../notifications/isPushPermissionsAllowed';
import { isSoftPromptDue } from '../notifications/isSoftPromptDue';
import { getUserPermissions } from '../notifications/notificationsSelectors';
import { showSoftPrompt } from '../notifications/pushNotificationsActions';
import { push } from '../platform/push';
import { store } from '../state/store';
import { getIsAnonymousUser } from '../user/userSelectors';

async function isNeeded() {
  const state = store.getState();
  const { declinedHardPrompt, pushPermissionsAttempted, pushPermissionsAttemptedDate } =
    getUserPermissions(state);
  return (
    push.needsPermission &&
    !getIsAnonymousUser(state) &&
    !declinedHardPrompt &&
    (!pushPermissionsAttempted || isSoftPromptDue(pushPermissionsAttemptedDate)) &&
    !(await isPushPermissionsAllowed())
  );
}

/** Phones ask for push notifications only once, so the app asks first. Ends when the customer has answered. */
export async function showSoftPromptIfNeeded() {
  if (await isNeeded())
    await new Promise<void>((resolve) => void store.dispatch(showSoftPrompt(resolve)));
}
