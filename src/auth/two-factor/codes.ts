import { useMutation } from '@tanstack/react-query';
import { type ApiError, isRefusal, isUnheard } from '../../net/callApi';
import { duringSession } from '../../net/duringSession';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth, request } from '../../net/fetchWithAuth';
import { fillPath } from '../../net/fillPath';
import { PostConfig } from '../../net/RequestConfig';
import { sendChange } from '../../net/settle';
import { PATIENCE_MS, untilAnswered } from '../../net/untilAnswered';
import { workInTurn } from '../../state/inTurn';
import { store } from '../../state/store';
import { authFailure, twoFactorAuthSuccess } from '../../user/authenticationActions';
import { getJWTState, getNeedsTwoFactorAuth } from '../../user/authenticationSelectors';
import type { TokenData } from '../../user/TokenData';
import type { AuthChannel, AuthPreferences } from '../AuthPreferences';
import { fetchAuthPreferences } from '../useGetAuthPreferences';

/** A sign-in that waits for its second factor has endpoints of its own. */
const isSigningIn = () => getNeedsTwoFactorAuth(store.getState());

export async function getChannelsFetcher() {
  const { body } = await fetchWithAuth<{ channels: AuthChannel[] }>(ENDPOINT.AUTH_CHANNELS);
  return body.channels;
}

export function sendCodeFetcher(channelId: number) {
  const isSignIn = isSigningIn();
  const endpoint = isSignIn ? ENDPOINT.AUTH_LOGIN_SEND_CODE : ENDPOINT.AUTH_SEND_CODE;
  // A sign-in that was refused is over, and its token is not renewed.
  return request(
    PostConfig({ endpoint: fillPath(endpoint, channelId), refreshTokenIfNeeded: !isSignIn }),
  );
}

interface Code {
  channelId: number;
  code: string;
}
/** The new tokens end the old ones, with which nothing more may be sent. */
async function verifyCodeFetcher({ channelId, code }: Code) {
  const endpoint = isSigningIn() ? ENDPOINT.AUTH_LOGIN_VERIFY_CODE : ENDPOINT.AUTH_VERIFY_CODE;
  // A wrong code is answered like an old token, with 401.
  const verify = PostConfig({
    endpoint: fillPath(endpoint, channelId, code),
    refreshTokenIfNeeded: false,
  });
  const tokens = isSigningIn()
    ? (await request<TokenData>(verify)).body
    : await sendChange<TokenData, AuthPreferences>(verify, {
        read: fetchAuthPreferences(),
        // The new tokens are lost, and the old ones stay good.
        find: ({ mfa }) => (mfa.status === 'on' ? getJWTState(store.getState()) : undefined),
      });
  // Whatever its status: an answer without tokens must not take the place of those that we have.
  if (!tokens?.access_token) throw { status: 401, body: tokens } satisfies ApiError;
  store.dispatch(twoFactorAuthSuccess(tokens));
}

/**
 * On the server a sign-in ends by itself after a while, and with a right code, also when the answer to that is lost.
 * Whoever asks for something then has to log in again: they hear of that, and of no other failure.
 */
async function unlessSignInIsOver<T>(answer: Promise<T>) {
  if (!isSigningIn()) return answer;
  const whileItLasts = duringSession();
  const check = async (error: ApiError) => {
    if (isUnheard(error)) throw error;
    const look = () => fetchWithAuth(ENDPOINT.AUTH_CHANNELS, { refreshTokenIfNeeded: false });
    await untilAnswered(look, { patience_ms: PATIENCE_MS }).catch((failure) => {
      if (isRefusal(failure)) store.dispatch(authFailure(failure));
    });
    throw error;
  };
  return whileItLasts(answer.catch(check));
}

export const useSendCode = () =>
  useMutation({
    // The last code counts, and so the server gets the last wish last.
    mutationFn: (channelId: number) =>
      unlessSignInIsOver(workInTurn('new code', () => sendCodeFetcher(channelId))),
  });
export const useVerifyCode = () =>
  useMutation({
    mutationFn: (code: Code) =>
      unlessSignInIsOver(workInTurn('second factor', () => verifyCodeFetcher(code))),
  });
