import { fork } from 'redux-saga/effects';
import { Platform } from '../platform/Platform';
import { push } from '../platform/push';
import { pushMarketing } from '../platform/stand-ins/pushMarketing';
import { APP_LIFECYCLE, PUSH_NOTIFICATIONS, USER } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { takeEvery, takeLatest } from '../state/effects';
import { checkPermission } from './push/checkPermission';
import { followPushes } from './push/followPushes';
import { askAgain, forgetRegistration, registerDevice } from './push/registerDevice';
import { askForPushes } from './soft-prompt/askForPushes';

const { APP_START, APP_RESUME } = APP_LIFECYCLE;
const { PUSH_NOTIFICATIONS_INITIALIZE, PUSH_NOTIFICATIONS_LOGOUT } = PUSH_NOTIFICATIONS;

export function* pushNotificationsSaga() {
  yield fork(followPushes);
  yield* takeEvery(
    push.needsPermission ? [APP_START, APP_RESUME, PUSH_NOTIFICATIONS_INITIALIZE] : [],
    checkPermission,
  );
  yield* takeEvery(Platform([], [APP_RESUME]), askAgain); // an iPhone is asked with its permission
  yield* takeEvery([PUSH_NOTIFICATIONS_INITIALIZE, APP_RESUME], registerDevice);
  yield* takeEvery(PUSH_NOTIFICATIONS_LOGOUT, forgetRegistration);
  yield* takeLatest(USER.USER_FETCH_SUCCESS, registerForCampaigns);
  yield* takeEvery(PUSH_NOTIFICATIONS.SHOW_SOFT_PROMPT_ACTION_SHEET, askForPushes);
}

/** Guests have no e-mail. */
function registerForCampaigns({ payload }: ActionOf<'USER_FETCH_SUCCESS'>) {
  if (payload.user.email) pushMarketing.registerUserId(payload.user.email);
}
