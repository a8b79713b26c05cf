import { all, call as plainCall } from 'redux-saga/effects';
import { AnonymousUserStorage } from '../net/AnonymousUserStorage';
import { callApi } from '../net/callApi';
import { clearAllButCharges } from '../net/chargeUnderWay';
import { JwtSecureStorageService, keepTokens } from '../net/JwtSecureStorageService';
import { queryClient } from '../net/queryClient';
import { restoreSession } from '../net/restoreSession';
import { deviceStorage } from '../platform/deviceStorage';
import { otherTabs } from '../platform/otherTabs';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { JWT, USER } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { call, put, select } from '../state/effects';
import { inSession, takeInSession } from '../state/inSession';
import { writePersistedState } from '../state/persistence';
import { store } from '../state/store';
import {
  getAccessToken,
  getEndedRefreshToken,
  getIsAwaitingUser,
  getJWTState,
  getSession,
} from './authenticationSelectors';
import type { TokenData } from './TokenData';
import { clearState, fetchUser, logOut } from './userActions';
import { deauthenticate } from './userRequests';
import { getIsAnonymousUser, getUserId } from './userSelectors';

/*
 * A session, from one to the next. Its number rises with every arrow but those marked =.
 *
 *   signed out ──grant──▶ awaiting user ──USER_FETCH_SUCCESS=──▶ signed in (customer or guest)
 *   signed in ──grant──▶    │   ▲
 *                           │   └ a second factor is a longer wait: TWO_FACTOR_LOGIN_SUCCESS=, then the user
 *                           └──USER_FETCH_FAILURE, LOGIN_FAILURE──▶ whoever the secure storage holds
 *   signed out ──registration, new guest──▶ signed in            guest ──upgrade=──▶ customer
 *   any ──USER_LOGOUT, JWT_REFRESH_FAILURE──▶ signed out
 *
 * The secure storage changes only on the way into "signed in" and "signed out".
 */

/** After a grant, until its user comes. */
export function* awaitUserSaga() {
  yield* takeInSession(USER.USER_FETCH_SUCCESS);
  yield* announceSession();
}

/** Stores a session just before the state shows its user: a reload may follow at once. */
export const keepSession = (tokens: TokenData, userId: number | undefined) =>
  inSession(plainCall(keepTokens, tokens, userId));

/** Whoever was the guest of this device is not any more, and other tabs have the same user. */
export function* announceSession() {
  const tokens = yield* select(getJWTState);
  // Somebody else was coming at the same moment.
  if (!JwtSecureStorageService.isLatest(tokens))
    yield* keepSession(tokens, yield* select(getUserId));
  if (!(yield* select(getIsAnonymousUser))) yield* call(AnonymousUserStorage.clear);
  otherTabs.restart();
}

/** A grant whose user does not come, or who has given up: whoever was here before is back. */
export function* putBackSession() {
  if (!(yield* select(getIsAwaitingUser))) return;
  const session = yield* select(getSession);
  try {
    yield* call(restoreSession, () => getSession(store.getState()) !== session);
  } catch {
    yield* put(logOut('The session before a failed sign-in cannot be read'));
  }
  if (!(yield* select(getAccessToken))) return;
  // What was asked for in between was dropped or refused.
  yield* call(() => queryClient.cancelQueries());
  void queryClient.invalidateQueries();
  yield* put(fetchUser());
}

/** A verified code brings new tokens. Those of a sign-in wait for their user. */
export function* keepVerifiedTokens({ payload }: ActionOf<'TWO_FACTOR_LOGIN_SUCCESS'>) {
  const userId = yield* select(getUserId);
  const isSignIn = yield* select(getIsAwaitingUser);
  if (!isSignIn) yield* call(keepTokens, payload.oauthData, userId);
}

/** The device forgets first; the server hears of it last, because it may not answer. */
export function* logOutSaga({ payload: { reason } }: ActionOf<'USER_LOGOUT'>) {
  crashReporter.leaveBreadcrumb('Logout', {}, 'request');
  if (reason) crashReporter.notify(new Error(`Logout: ${reason}`));
  // A sign-in without its user is not stored yet; a stored one may be newer, from another tab.
  const ended = yield* select(getEndedRefreshToken);
  yield* put(clearState());
  const stored = yield* call(forget);
  otherTabs.restart();
  // Together: whoever signs in next does not wait for the answers.
  const refreshTokens = new Set([ended, stored].filter((token) => token !== undefined));
  yield all([...refreshTokens].map(revoke));
}

async function forget() {
  const [tokens] = await Promise.allSettled([
    JwtSecureStorageService.get(),
    JwtSecureStorageService.clear(),
    clearAllButCharges(),
  ]);
  await writePersistedState().catch(() => {}); // it holds what outlives a sign-out
  return tokens.status === 'fulfilled' ? tokens.value.refresh_token : undefined;
}

function* revoke(refreshToken: string) {
  const { error } = yield* callApi({ request: deauthenticate(refreshToken) });
  yield* put(
    error ? { type: JWT.LOGOUT_FAILURE, payload: { error } } : { type: JWT.LOGOUT_SUCCESS },
  );
}

/** The server ended the session: there is nothing to revoke, and the device keeps its own notes. */
export function* endRefusedSession() {
  yield* put(clearState());
  yield* call(JwtSecureStorageService.clear);
  otherTabs.restart();
}

export function* wipeSaga() {
  yield* call(() =>
    Promise.allSettled([
      JwtSecureStorageService.clear(),
      AnonymousUserStorage.clear(),
      deviceStorage.clear(),
    ]),
  );
}
