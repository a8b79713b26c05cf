import { APP_LIFECYCLE, JWT, USER } from '../state/actionTypes';
import { takeEvery, takeLatest, takeLeading } from '../state/effects';
import { logInSaga, noteWhoAsks } from './logInSaga';
import {
  announceSession,
  awaitUserSaga,
  endRefusedSession,
  keepVerifiedTokens,
  logOutSaga,
  putBackSession,
  wipeSaga,
} from './sessionSaga';

export function* authSaga() {
  yield* takeEvery(USER.USER_LOGIN_REQUEST, noteWhoAsks);
  yield* takeLeading(USER.USER_LOGIN_REQUEST, logInSaga);
  yield* takeEvery([JWT.LOGIN_SUCCESS, USER.USER_ANONYMOUS_AUTH_SUCCESS], awaitUserSaga);
  yield* takeLatest([JWT.LOGIN_FAILURE, USER.USER_FETCH_FAILURE], putBackSession);
  yield* takeEvery(
    [USER.USER_REGISTER_SUCCESS, USER.USER_CONTINUE_AS_GUEST_SUCCESS],
    announceSession,
  );
  yield* takeEvery(JWT.TWO_FACTOR_LOGIN_SUCCESS, keepVerifiedTokens);
  yield* takeEvery(USER.USER_LOGOUT, logOutSaga);
  yield* takeEvery(JWT.JWT_REFRESH_FAILURE, endRefusedSession);
  yield* takeEvery(APP_LIFECYCLE.WIPE_STATE, wipeSaga);
}
