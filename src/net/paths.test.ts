import { ENDPOINT } from './ENDPOINT';
import { fillPath } from './fillPath';
import { unfilledPath } from './unfilledPath';

test.each([
  [7, '12 34', 'channels/7/codes/12%2034'],
  ['a/b?c', '..', 'channels/a%2Fb%3Fc/codes/%252E%252E'],
])('%s and %s stay segments of their own', (channel, code, path) => {
  const url = fillPath(ENDPOINT.AUTH_LOGIN_VERIFY_CODE, channel, code);
  expect(new URL(url).pathname).toBe(`/services/auth/v1/oauth/mfa/${path}`);
  expect(unfilledPath(`${url}?device_token=x`)).toBe(ENDPOINT.AUTH_LOGIN_VERIFY_CODE);
});
