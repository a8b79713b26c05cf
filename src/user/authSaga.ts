import { showOkAlert } from '../components/alerts';
import { callApi, messageOf } from '../net/callApi';
import { JwtSecureStorageService } from '../net/JwtSecureStorageService';
import { deviceStorage } from '../platform/deviceStorage';
import { JWT, USER } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { call, put, select, takeEvery, takeLeading } from '../state/effects';
import { writePersistedState } from '../state/persistence';
import { TEXT } from '../text/TEXT';
import { getJWTState } from './authenticationSelectors';
import type { TokenData } from './TokenData';
import { authenticate, deauthenticate } from './userRequests';
import { getUserId } from './userSelectors';

function* logInSaga({ payload: { credentials } }: ActionOf<'USER_LOGIN_REQUEST'>) {
  const { response, error } = yield* callApi<TokenData>({ request: authenticate(credentials) });
  if (response) yield* put({ type: JWT.LOGIN_SUCCESS, payload: { oauthData: response.body } });
  else yield* put({ type: JWT.LOGIN_FAILURE, payload: { error } });
}

/** Tokens are kept only once their user is known: a reload never finds one without the other. */
function* keepTokens() {
  yield* call(JwtSecureStorageService.set, yield* select(getJWTState));
}

function* explainFailure({ payload }: ActionOf<'LOGIN_FAILURE' | 'USER_FETCH_FAILURE'>) {
  const isSignedIn = yield* select(getUserId);
  if (!isSignedIn) yield* call(showOkAlert, { title: TEXT.ERROR, body: messageOf(payload.error) });
}

/** The device forgets first; the server hears of it last, because it may not answer. */
function* logOutSaga() {
  yield* put({ type: USER.LOGOUT_STATE_CLEAR });
  const { refresh_token } = yield* call(JwtSecureStorageService.get);
  yield* call(JwtSecureStorageService.clear);
  yield* call(() => deviceStorage.clear());
  yield* call(writePersistedState);
  if (refresh_token) yield* callApi({ request: deauthenticate(refresh_token) });
}

export function* authSaga() {
  yield* takeLeading(USER.USER_LOGIN_REQUEST, logInSaga);
  yield* takeEvery(USER.USER_FETCH_SUCCESS, keepTokens);
  yield* takeEvery([JWT.LOGIN_FAILURE, USER.USER_FETCH_FAILURE], explainFailure);
  yield* takeEvery([USER.USER_LOGOUT, JWT.JWT_REFRESH_FAILURE], logOutSaga);
}
