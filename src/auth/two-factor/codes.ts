import { useMutation } from '@tanstack/react-query';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { fillPath } from '../../net/fillPath';
import { store } from '../../state/store';
import { getNeedsTwoFactorAuth } from '../../user/authenticationSelectors';
import type { TokenData } from '../../user/TokenData';
import type { AuthChannel } from '../AuthPreferences';

/** A sign-in that waits for its second factor has endpoints of its own. */
const endpoints = () =>
  getNeedsTwoFactorAuth(store.getState())
    ? { send: ENDPOINT.AUTH_LOGIN_SEND_CODE, verify: ENDPOINT.AUTH_LOGIN_VERIFY_CODE }
    : { send: ENDPOINT.AUTH_SEND_CODE, verify: ENDPOINT.AUTH_VERIFY_CODE };

export async function getChannelsFetcher() {
  const { body } = await fetchWithAuth<{ channels: AuthChannel[] }>(ENDPOINT.AUTH_CHANNELS);
  return body.channels;
}

export const sendCodeFetcher = (channelId: number) =>
  fetchWithAuth(fillPath(endpoints().send, channelId), { method: 'POST' });

/** A wrong code is answered like an old token, with 401. */
async function verifyCodeFetcher({ channelId, code }: { channelId: number; code: string }) {
  const response = await fetchWithAuth<TokenData>(fillPath(endpoints().verify, channelId, code), {
    method: 'POST',
    refreshTokenIfNeeded: false,
  });
  // Whatever its status: an answer without tokens must not take the place of those that we have.
  if (!response.body?.access_token) throw response;
  return response.body;
}

export const useSendCode = () => useMutation({ mutationFn: sendCodeFetcher });
export const useVerifyCode = () => useMutation({ mutationFn: verifyCodeFetcher });
