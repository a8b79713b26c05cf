import { SSO_PROVIDER_KEY } from '../config/constants';
import { SOCIAL_AUTH } from '../state/actionTypes';

export type SSOProvider = (typeof SSO_PROVIDER_KEY)[keyof typeof SSO_PROVIDER_KEY];
/** What analytics calls the provider. */
export type AuthSource = 'apple' | 'google' | 'facebook';

interface SSOCallbacks {
  /** Called when the sign-in made a new account. */
  onRegistrationSuccess?: (authSource: AuthSource) => unknown;
  /**
   * The message is one of `SSO_ERRORS` when the customer gave up, or the account told no name or address. Not called
   * when their e-mail address has an account: they were asked then whether to log in to it.
   */
  onFailure?: (error: { message?: string }) => unknown;
  /** Called when a guest wants that. */
  goToLogin?: () => unknown;
}
export type SSOAction =
  | { type: typeof SOCIAL_AUTH.SSO_REQUEST; payload: { provider: SSOProvider } & SSOCallbacks }
  | { type: typeof SOCIAL_AUTH.SSO_SUCCESS; payload: { provider: SSOProvider } }
  | { type: typeof SOCIAL_AUTH.SSO_FAILURE; payload: { provider: SSOProvider; error: unknown } };

const ssoRequest =
  (provider: SSOProvider) =>
  (callbacks: SSOCallbacks = {}): SSOAction => ({
    type: SOCIAL_AUTH.SSO_REQUEST,
    payload: { provider, ...callbacks },
  });
export const continueWithApple = ssoRequest(SSO_PROVIDER_KEY.APPLE);
export const continueWithGoogle = ssoRequest(SSO_PROVIDER_KEY.GOOGLE);
export const continueWithFacebook = ssoRequest(SSO_PROVIDER_KEY.FACEBOOK);

export const ssoSuccess = (provider: SSOProvider): SSOAction => ({
  type: SOCIAL_AUTH.SSO_SUCCESS,
  payload: { provider },
});
export const ssoFailure = (provider: SSOProvider, error: unknown): SSOAction => ({
  type: SOCIAL_AUTH.SSO_FAILURE,
  payload: { provider, error },
});
