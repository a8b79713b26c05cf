import { JWT } from '../state/actionTypes';
import type { TokenData } from './TokenData';

type TokenAction<T extends keyof typeof JWT> = {
  type: (typeof JWT)[T];
  payload: { oauthData: TokenData };
};
export type AuthenticationAction =
  | TokenAction<'LOGIN_SUCCESS'>
  | TokenAction<'JWT_REFRESH_SUCCESS'>
  | TokenAction<'REHYDRATE_JWT'>
  | TokenAction<'TWO_FACTOR_LOGIN_SUCCESS'>
  /** Without `error` the customer gave up by themselves. */
  | { type: typeof JWT.LOGIN_FAILURE; payload: { error?: unknown } }
  | { type: typeof JWT.JWT_REFRESH_FAILURE; payload: unknown }
  | { type: typeof JWT.LOGOUT_SUCCESS }
  | { type: typeof JWT.LOGOUT_FAILURE; payload: { error: unknown } };

/** The tokens of somebody whose record is still to be loaded. */
export const authSuccess = (oauthData: TokenData): AuthenticationAction => ({
  type: JWT.LOGIN_SUCCESS,
  payload: { oauthData },
});
export const authFailure = (error: unknown): AuthenticationAction => ({
  type: JWT.LOGIN_FAILURE,
  payload: { error },
});
/** Ends a sign-in that waits for its second factor: whoever was signed in before is so again. */
export const abandonLogin = (): AuthenticationAction => ({ type: JWT.LOGIN_FAILURE, payload: {} });
/** The tokens after a code was verified, be it for a sign-in or for the settings. */
export const twoFactorAuthSuccess = (oauthData: TokenData): AuthenticationAction => ({
  type: JWT.TWO_FACTOR_LOGIN_SUCCESS,
  payload: { oauthData },
});
export const refreshSuccess = (oauthData: TokenData): AuthenticationAction => ({
  type: JWT.JWT_REFRESH_SUCCESS,
  payload: { oauthData },
});
export const refreshFailure = (error: unknown): AuthenticationAction => ({
  type: JWT.JWT_REFRESH_FAILURE,
  payload: error,
});
export const rehydrateJWT = (oauthData: TokenData): AuthenticationAction => ({
  type: JWT.REHYDRATE_JWT,
  payload: { oauthData },
});
