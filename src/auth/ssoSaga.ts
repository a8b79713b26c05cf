import { AnalyticsService } from '../analytics/AnalyticsService';
import { sagaUnderActivity } from '../components/overlays/activity';
import { SSO_ERRORS } from '../config/constants';
import { NativeConfig } from '../config/NativeConfig';
import { NavigationService } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { type ApiError, callApi } from '../net/callApi';
import { ENDPOINT } from '../net/ENDPOINT';
import { GetConfig } from '../net/RequestConfig';
import { randomUUID } from '../platform/randomUUID';
import { facebookLogin } from '../platform/stand-ins/facebookLogin';
import { googleSignIn } from '../platform/stand-ins/googleSignIn';
import { SOCIAL_AUTH, USER } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { callBack } from '../state/callBack';
import { call, put, select, takeEvery, takeLeading } from '../state/effects';
import { takeInSession } from '../state/inSession';
import { SessionOver } from '../state/SessionOver';
import { abandonLogin, authSuccess } from '../user/authenticationActions';
import { getNeedsTwoFactorAuth } from '../user/authenticationSelectors';
import { isEmailTaken } from '../user/makeAccount';
import type { TokenData } from '../user/TokenData';
import {
  type GuestUpgrade,
  registerUser,
  type Registration,
  upgradeAnonymousUser,
} from '../user/userActions';
import { getIsAnonymousUser } from '../user/userSelectors';
import { chooseAppleAccount, forgetAppleName } from './social/chooseAppleAccount';
import { chooseFacebookAccount } from './social/chooseFacebookAccount';
import { chooseGoogleAccount } from './social/chooseGoogleAccount';
import { type AuthSource, ssoFailure, type SSOProvider, ssoSuccess } from './ssoActions';
import { sendFirstCode } from './two-factor/sendFirstCode';

const PROVIDERS = {
  apple: { authSource: 'apple', chooseAccount: chooseAppleAccount },
  gplus: { authSource: 'google', chooseAccount: chooseGoogleAccount },
  facebook: { authSource: 'facebook', chooseAccount: chooseFacebookAccount },
} as const;

export function* ssoSaga() {
  yield* takeLeading(SOCIAL_AUTH.SSO_REQUEST, handleSSORequest);
  yield* takeEvery([USER.USER_REGISTER_SUCCESS, USER.LOGOUT_STATE_CLEAR], forgetAppleName);
  const { googleClientId, facebookAppID } = NativeConfig;
  googleSignIn.configure({ clientId: googleClientId, webClientId: googleClientId });
  facebookLogin.initialize(facebookAppID);
}

function* handleSSORequest({ payload }: ActionOf<'SSO_REQUEST'>) {
  const { provider, onFailure } = payload;
  const isStillHere = rememberPlace();
  try {
    yield* signIn(payload, isStillHere);
    yield* put(ssoSuccess(provider));
    AnalyticsService.track('Login Completed', { auth_source: provider });
  } catch (error) {
    if (error instanceof SessionOver) throw error;
    yield* put(ssoFailure(provider, error));
    if (isStillHere() && !isEmailTaken(error as ApiError)) callBack(onFailure, error as ApiError);
  }
}

/** Whoever goes on elsewhere during a wait has given up: they are asked for neither a name nor a code. */
function* signIn(
  {
    provider,
    onRegistrationSuccess,
    goToLogin = () => NavigationService.push('Login'),
  }: ActionOf<'SSO_REQUEST'>['payload'],
  isStillHere: () => boolean,
) {
  const { authSource, chooseAccount } = PROVIDERS[provider];
  const account = yield* call(chooseAccount);
  if (!account) throw new Error(SSO_ERRORS.CANCEL);

  const request = exchangeToken(provider, account.token);
  const { response, error } = yield* sagaUnderActivity(callApi<TokenData>({ request }));
  if (response) {
    yield* welcomeBack(response.body, authSource, isStillHere);
    return;
  }
  if (error.status !== 401) throw error;
  const owner = isStillHere() && (yield* call(account.getOwner, error.payload));
  if (!owner) throw new Error(SSO_ERRORS.CANCEL);
  const { name, email } = owner;
  if (!name || !email) throw new Error(SSO_ERRORS.INCOMPLETE);
  yield* sagaUnderActivity(register({ name, email, provider, goToLogin }));
  callBack(onRegistrationSuccess, authSource);
}

/** Our tokens for one of the provider's. 401: nobody here is known by this account. */
const exchangeToken = (provider: SSOProvider, id: string) =>
  GetConfig({
    endpoint: `${ENDPOINT.AUTH_OAUTH}/oauth/auth_by_social_token`,
    params: { id, provider, 'X-User-Type': 'Customer' },
    excludeAuth: true,
  });

function* welcomeBack(tokens: TokenData, auth_source: AuthSource, isStillHere: () => boolean) {
  if (!tokens?.access_token) throw new Error('The answer holds no tokens'); // a guest keeps theirs
  const wasGuest = yield* select(getIsAnonymousUser);
  yield* put(authSuccess(tokens));
  const needsCode = yield* select(getNeedsTwoFactorAuth);
  if (needsCode) yield* askForCode(isStillHere);
  // The screen for the code shows by itself that it waits, and what went wrong.
  const loading = takeInSession(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
  const outcome = yield* needsCode ? loading : sagaUnderActivity(loading);
  if (outcome.type === USER.USER_FETCH_FAILURE)
    throw needsCode ? new SessionOver() : outcome.payload.error;
  if (wasGuest) NavigationService.reset({ index: 0, routes: [{ name: 'App' }] });
  const { email } = outcome.payload.user;
  AnalyticsService.track('LOGIN_COMPLETED', { email, auth_source });
}

function* askForCode(isStillHere: () => boolean) {
  const channels = yield* sagaUnderActivity(call(sendFirstCode));
  if (channels && !isStillHere()) yield* put(abandonLogin());
  if (!channels || !isStillHere()) throw new Error('No code could be sent');
  NavigationService.push('VerifyCode', { isFromLogin: true, channels });
}

/** With a password that nobody will ever know. */
function* register(owner: Omit<Registration & GuestUpgrade, 'password'>) {
  const account = { ...owner, password: randomUUID() };
  const isGuest = yield* select(getIsAnonymousUser);
  yield* put(isGuest ? upgradeAnonymousUser(account) : registerUser(account));
  const outcome = yield* takeInSession(USER.USER_REGISTER_SUCCESS, USER.USER_REGISTER_FAILURE);
  if (outcome.type === USER.USER_REGISTER_FAILURE) throw outcome.payload.error;
}
