import { push } from '../../platform/push';
import { USER } from '../../state/actionTypes';
import { call, put } from '../../state/effects';
import { isPushPermissionsAllowed } from '../isPushPermissionsAllowed';

/** Customers change the permission in the settings of their phone, too. */
export function* checkPermission() {
  if (!(yield* call(isPushPermissionsAllowed))) return;
  const permissions = {
    pushNotificationsAllowed: true,
    pushPermissionsAttempted: true,
    declinedHardPrompt: false,
  };
  yield* put({ type: USER.UPDATE_USER, payload: { permissions } });
  yield* call(push.requestPermission); // asks nothing any more, but brings the phone's address
}
