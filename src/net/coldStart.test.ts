import { openSession } from '../../dev/backend/answers/tokens';
import { startWorld } from '../../test/backEnd';
import { otherTabs } from '../platform/otherTabs';
import { secureStorage } from '../platform/secureStorage';
import { store } from '../state/store';
import { AuthService } from './AuthService';
import { ENDPOINT } from './ENDPOINT';
import { fetchWithAuth } from './fetchWithAuth';
import { restoreSession } from './restoreSession';

test('tokens that cannot be read count as none until they can; ten requests then share one reading and one refresh', async () => {
  const world = startWorld({ settings: { token_minutes: 0.1 } });
  const tokens = { ...openSession(world, world.customers[1001]!), user_id: 1001 };
  await secureStorage.set('jwt', JSON.stringify(tokens));
  store.dispatch({ type: 'UPDATE_USER', payload: { id: 1001 } });
  world.settings.token_minutes = 60;
  const get = jest.spyOn(secureStorage, 'get').mockRejectedValueOnce(new Error('locked'));
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  await AuthService.loadTokens();
  expect(store.getState().authentication).toMatchObject({ isHydrated: false });

  get.mockClear();
  const requests = Array.from({ length: 10 }, () => fetchWithAuth(ENDPOINT.USER));
  const names = (await Promise.all(requests)).map(({ body }) => body.name);
  expect(names).toEqual(Array(10).fill('Ana Souza'));
  expect(get.mock.calls.filter(([key]) => key === 'jwt')).toHaveLength(1);
  expect(world.requests.filter(({ key }) => key === 'AUTH_REFRESH_JWT')).toHaveLength(1);
});

test.each([
  ['before, was cut short in signing out', true, -1, undefined],
  ['since, in another tab, is signed in here, too', true, 1, 1001],
  ['on a phone that was on already, was cut short in signing out', false, 1, undefined],
])('who has signed in %s', async (_, arePossible, sinceStart, userId) => {
  jest.replaceProperty(otherTabs, 'arePossible', arePossible);
  const world = startWorld();
  const { access_token } = openSession(world, world.customers[1001]!);
  const start = Date.now();
  Object.defineProperty(performance, 'timeOrigin', { value: start, configurable: true });
  const kept_at = start + sinceStart;
  await secureStorage.set('jwt', JSON.stringify({ access_token, user_id: 1001, kept_at }));
  store.dispatch({ type: 'LOGOUT_STATE_CLEAR' });
  expect((await restoreSession(() => false))?.user_id).toBe(userId);
  expect(store.getState().authentication.access_token).toBe(userId && access_token);
});
