import { race, spawn, take } from 'redux-saga/effects';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { NavigationService } from '../navigation/NavigationService';
import { type ApiCallResult, callApi, type ErrorBody } from '../net/callApi';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { SOCIAL_AUTH, USER } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { callBack } from '../state/callBack';
import { put, safely, select } from '../state/effects';
import { takeInSession } from '../state/inSession';
import { TEXT } from '../text/TEXT';
import { abandonLogin, authFailure, authSuccess } from './authenticationActions';
import { getNeedsTwoFactorAuth } from './authenticationSelectors';
import type { TokenData } from './TokenData';
import { authenticate } from './userRequests';
import { getIsAnonymousUser } from './userSelectors';

type LogInRequest = ActionOf<'USER_LOGIN_REQUEST'>;

/** Who pressed last. A press while a grant runs sends nothing, but gets its answer. */
let asking: Pick<LogInRequest['payload'], 'onSuccess' | 'onFailure'> = {};
export function noteWhoAsks({ payload: { onSuccess, onFailure } }: LogInRequest) {
  asking = { onSuccess, onFailure };
}

/** Whoever begins one of these while their log-in has no answer yet has left it alone. */
const OTHER_WAYS_IN = [
  USER.USER_REGISTER_REQUEST,
  USER.ANONYMOUS_USER_UPGRADE,
  USER.USER_CONTINUE_AS_GUEST,
  SOCIAL_AUTH.SSO_REQUEST,
];

export function* logInSaga({ payload }: LogInRequest) {
  const wasGuest = yield* select(getIsAnonymousUser);
  crashReporter.leaveBreadcrumb('Login Request', {}, 'request');
  const request = authenticate(payload.credentials);
  const { answer }: { answer?: ApiCallResult<TokenData> } = yield race({
    answer: callApi<TokenData>({ request }),
    isReplaced: take(OTHER_WAYS_IN),
  });
  if (!answer) {
    yield* put(abandonLogin());
    return;
  }
  const { response, error = {} } = answer;
  // An answer without tokens must not take the place of those that a guest has.
  if (!response?.body.access_token) {
    crashReporter.leaveBreadcrumb('Login Failure', { status: error.status }, 'error');
    yield* put(authFailure(error));
    // Of a 401, only the body still has the server's words.
    fail((error.body as ErrorBody | undefined)?.error?.message);
    return;
  }
  crashReporter.leaveBreadcrumb('Login Success');
  yield* put(authSuccess(response.body));
  AnalyticsService.track('Login Completed', { auth_source: undefined });
  yield spawn(() => safely(awaitUser, wasGuest)); // the next grant need not wait for it
}

/** The new tokens have started to load their user. With a second factor, that waits for the code. */
function* awaitUser(wasGuest: boolean) {
  const needsCode = yield* select(getNeedsTwoFactorAuth);
  if (needsCode) callBack(asking.onSuccess, true);

  const { type } = yield* takeInSession(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
  if (type === USER.USER_FETCH_FAILURE) {
    fail();
    return;
  }
  if (wasGuest) NavigationService.reset({ index: 0, routes: [{ name: 'App' }] });
  if (!needsCode) callBack(asking.onSuccess);
}

function fail(answer?: string) {
  const message = answer || TEXT.VIEW_LOGIN_ERROR;
  callBack(asking.onFailure, message);
  AnalyticsService.track('Login Error', { error_context: message });
}
