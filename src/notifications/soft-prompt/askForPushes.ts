import { call as plainCall, race, take } from 'redux-saga/effects';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { IOS_SYSTEM_PROMPT_ANALYTICS, MODAL_EVENTS } from '../../analytics/vocabulary';
import { getCurrentRouteName, pushAndWait } from '../../navigation/NavigationService';
import { openSettings } from '../../platform/openSettings';
import { push } from '../../platform/push';
import { PUSH_NOTIFICATIONS, USER } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { callBack } from '../../state/callBack';
import { call, put, safely, select } from '../../state/effects';
import { getFormatedDate } from '../../text/calendarDay';
import { getUserPermissions } from '../notificationsSelectors';
import { buildIOSPromptClickedAnalytics, buildIOSPromptViewedAnalytics } from './promptAnalytics';

let isAsking = false;

/** Asks in the app's own words, and after a yes in the system's. Whoever waits for the answer goes on in every case. */
export function* askForPushes({ payload }: ActionOf<'SHOW_SOFT_PROMPT_ACTION_SHEET'>) {
  if (!isAsking) {
    isAsking = true;
    yield* safely(ask);
    isAsking = false;
  }
  callBack(payload.onClose);
}

function* ask() {
  const { declinedHardPrompt = false } = yield* select(getUserPermissions);
  const showSheet = () =>
    pushAndWait('SoftPromptActionSheetOrModal', {
      isPushPermissionsDeclined: declinedHardPrompt,
      routeName: getCurrentRouteName(),
    });
  const { answer }: { answer?: ActionOf<'SOFT_PROMPT_RESPONSE'> } = yield race({
    answer: take(PUSH_NOTIFICATIONS.SOFT_PROMPT_RESPONSE),
    isGone: plainCall(showSheet), // by a sign-out, or the browser's back button
  });
  switch (answer?.payload) {
    case 'OPEN_SETTINGS':
      yield* keepAnswer(declinedHardPrompt);
      openSettings();
      break;
    case 'ACCEPT':
      if (!(yield* call(askSystem))) yield* keepAnswer(true);
      break;
    case 'DECLINE':
      yield* keepAnswer(declinedHardPrompt);
  }
}

/** Remembers when the customer was asked in vain. */
const keepAnswer = (declinedHardPrompt: boolean) =>
  put({
    type: USER.UPDATE_USER,
    payload: {
      permissions: {
        pushNotificationsAllowed: false,
        pushPermissionsAttempted: true,
        pushPermissionsAttemptedDate: getFormatedDate(new Date()),
        declinedHardPrompt,
      },
    },
  });

async function askSystem() {
  const isGranted = await push.requestPermission();
  const location = getCurrentRouteName();
  const { ACCEPT_SYSTEM, DECLINE_SYSTEM } = IOS_SYSTEM_PROMPT_ANALYTICS;
  AnalyticsService.track(
    MODAL_EVENTS.MODAL_MESSAGE_VIEWED,
    buildIOSPromptViewedAnalytics(false, location),
  );
  AnalyticsService.track(
    MODAL_EVENTS.MODAL_BUTTON_CLICKED,
    buildIOSPromptClickedAnalytics(isGranted ? ACCEPT_SYSTEM : DECLINE_SYSTEM, false, location),
  );
  return isGranted;
}
