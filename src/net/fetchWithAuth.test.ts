import { Alert } from 'react-native';
import { openSession } from '../../dev/backend/answers/tokens';
import { HOUR, instantIn } from '../../dev/backend/instant';
import { startWorld } from '../../test/backEnd';
import { JS_BUILD_VERSION_ID } from '../config/constants';
import { deviceStorage } from '../platform/deviceStorage';
import { otherTabs } from '../platform/otherTabs';
import { secureStorage } from '../platform/secureStorage';
import { crashReporter } from '../platform/stand-ins/crashReporter';
import { setContext } from '../shopping/contextActions';
import { subscribeToAction } from '../state/actionListeners';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { authSuccess } from '../user/authenticationActions';
import { getAccessToken } from '../user/authenticationSelectors';
import { login, logOut } from '../user/userActions';
import { ENDPOINT } from './ENDPOINT';
import { fetchWithAuth, type RequestOptions } from './fetchWithAuth';
import { gqlRequest } from './gqlRequest';
import { keepTokens } from './JwtSecureStorageService';
import { QUERIES } from './QUERIES';
import { queryClient } from './queryClient';

let world: ReturnType<typeof startWorld>;
const alert = jest.spyOn(Alert, 'alert').mockImplementation((_, __, buttons) => {
  buttons?.at(-1)?.onPress?.();
});
const notify = jest.spyOn(crashReporter, 'notify').mockImplementation(() => {});
const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000);

beforeAll(() => persistor.restored);
beforeEach(async () => {
  world = startWorld();
  store.dispatch(login({ email: 'ana@example.com', password: 'basket1' }));
  await pass(2);
  world.requests.length = 0;
  jest.clearAllMocks();
});
afterEach(async () => {
  queryClient.clear();
  store.dispatch(logOut());
  await pass(5);
});

const getUser = (options?: RequestOptions) => fetchWithAuth(ENDPOINT.USER, options);
const userId = () => store.getState().user.id;
const asked = () => world.requests.map(({ key, status }) => `${key} ${status}`);
const endTokens = ({ alsoRefresh = false } = {}) => {
  for (const session of Object.values(world.sessions)) {
    session.expires_at = new Date(0).toISOString();
    if (alsoRefresh) session.refresh_token = 'another';
  }
};

test('requests that the server refuses share one refresh and are sent once more', async () => {
  endTokens();
  world.faults.push({ match: 'USER', delay_ms: 800, status: 401 }); // comes when all others have their answer
  const answers = Promise.all([getUser(), getUser(), getUser()]);
  await pass(2);
  expect((await answers).map(({ body }) => body.id)).toEqual([1001, 1001, 1001]);
  expect(asked().toSorted()).toEqual([
    'AUTH_REFRESH_JWT 200',
    'USER 200',
    'USER 200',
    'USER 200',
    'USER 401',
    'USER 401',
    'USER 401',
  ]);
});

test('a second refusal is final, and some requests want the first one to be', async () => {
  world.faults.push({ match: 'USER', times: 3, status: 401 });
  await expect(getUser()).rejects.toMatchObject({ status: 401 });
  expect(asked()).toEqual(['USER 401', 'AUTH_REFRESH_JWT 200', 'USER 401']);
  await expect(getUser({ refreshTokenIfNeeded: false })).rejects.toMatchObject({ status: 401 });
  expect(asked()).toHaveLength(4);
});

test('a token is renewed before its end, not after, and a reload finds it at once', async () => {
  let stored: Promise<string | null> | undefined;
  const stop = subscribeToAction('JWT_REFRESH_SUCCESS', () => (stored = secureStorage.get('jwt')));
  jest.setSystemTime(Date.now() + 59.5 * 60_000);
  await getUser();
  jest.setSystemTime(Date.now() + 25_000);
  await getUser();
  stop();
  expect(asked()).toEqual(['USER 200', 'AUTH_REFRESH_JWT 200', 'USER 200']);
  expect(await stored).toContain(getAccessToken(store.getState()));
});

test('on a device whose clock is ahead, a new token serves more than one request', async () => {
  jest.setSystemTime(Date.now() + HOUR);
  const body = { ...openSession(world, world.customers[1001]!), expires_at: instantIn(-HOUR) };
  world.faults.push({ match: 'AUTH_REFRESH_JWT', status: 200, body });
  await getUser();
  await getUser();
  expect(asked()).toEqual(['AUTH_REFRESH_JWT 200', 'USER 200', 'USER 200']);
});

test.each([
  ['finds the session renewed by another one takes its tokens', 1001, 0, ['USER 200']],
  ['finds them at their end renews them', 1001, 2, ['AUTH_REFRESH_JWT 200', 'USER 200']],
  ['finds those of another customer leaves them alone', 1002, 0, ['USER 401']],
])('a tab that %s', async (_, id, hoursLater, requests) => {
  const inBrowser = jest.replaceProperty(otherTabs, 'arePossible', true);
  jest.setSystemTime(Date.now() + 60 * 60_000);
  world.sessions = {};
  await keepTokens(openSession(world, world.customers[id]!), id);
  jest.setSystemTime(Date.now() + hoursLater * 60 * 60_000);
  await getUser({ refreshTokenIfNeeded: false }).catch(NOOP);
  inBrowser.restore();
  expect(asked()).toEqual(requests);
});

test('a session that the server has ended is over here, and the device keeps its notes', async () => {
  await deviceStorage.setItem('note', 'kept');
  endTokens({ alsoRefresh: true });
  void getUser();
  await pass(2);
  expect(userId()).toBeUndefined();
  expect(await deviceStorage.getItem('note')).toBe('kept');
  expect(asked()).toEqual(['USER 401', 'AUTH_REFRESH_JWT 400']);
  expect(JSON.stringify(notify.mock.calls)).not.toContain('token":"');
});

test('without a network nobody is signed out, and one alert says why', async () => {
  jest.setSystemTime(Date.now() + 2 * 60 * 60_000);
  world.isDown = true;
  const answers = await Promise.allSettled([getUser(), getUser()]);
  await getUser().catch(NOOP); // as a load does that is repeated
  expect(answers.map((answer) => String((answer as PromiseRejectedResult).reason))).toEqual([
    'TypeError: Network request failed',
    'TypeError: Network request failed',
  ]);
  expect(userId()).toBe(1001);
  expect(alert.mock.calls.map(([title, text]) => `${title}: ${text}`)).toEqual([
    'Network Error: Check your connection and try again.',
  ]);
});

test.each([
  ['a lost answer', { after: true }, undefined],
  ['a server that breaks down', { status: 500 }, 500],
  ['a server that is being repaired', { status: 503 }, 503],
  ['a server with too much to do', { status: 429 }, 429],
  ['a server without time', { status: 408 }, 408],
])(
  'a refresh that meets %s signs nobody out, though nothing is asked for minutes',
  async (_, fault, status) => {
    endTokens();
    world.faults.push({ match: 'AUTH_REFRESH_JWT', ...fault });
    await expect(getUser()).rejects.toThrow('Network request failed');
    await pass(120);
    expect((await getUser()).body.id).toBe(1001);
    expect(alert).toHaveBeenCalledTimes(1);
    expect(asked()).toEqual([
      'USER 401',
      `AUTH_REFRESH_JWT ${status}`,
      'USER 401',
      'AUTH_REFRESH_JWT 200',
      'USER 200',
    ]);
  },
);

test('a request that went out without a token, because it could not be renewed, tries that again', async () => {
  jest.setSystemTime(Date.now() + 2 * 60 * 60_000);
  world.faults.push({ match: 'AUTH_REFRESH_JWT', drop: true });
  expect((await getUser()).body.id).toBe(1001);
  expect(asked()).toEqual([
    'AUTH_REFRESH_JWT undefined',
    'USER 401',
    'AUTH_REFRESH_JWT 200',
    'USER 200',
  ]);
});

test('what one customer asked for neither answers the next one nor borrows their token', async () => {
  world.faults.push(
    { match: 'USER', delay_ms: 500, status: 401 },
    { match: 'CART', delay_ms: 900 },
  );
  const landed = jest.fn();
  void getUser().finally(landed);
  void fetchWithAuth(ENDPOINT.CART).finally(landed);
  await pass(0.1);
  store.dispatch(logOut());
  store.dispatch(login({ email: 'ben@example.com', password: 'basket1' }));
  await pass(5);
  expect(userId()).toBe(1002);
  expect(landed).not.toHaveBeenCalled();
  expect(world.requests.filter(({ key }) => key === 'USER')).toMatchObject([
    { customer_id: 1001 },
    { customer_id: 1002 },
  ]);
});

test('a late refresh changes nothing of a newer sign-in', async () => {
  jest.setSystemTime(Date.now() + 2 * 60 * 60_000);
  world.faults.push({ match: 'AUTH_REFRESH_JWT', delay_ms: 1000, status: 400 });
  void getUser();
  await pass(0.1);
  const tokens = openSession(world, world.customers[1002]!);
  store.dispatch(authSuccess(tokens));
  await pass(5);
  expect(userId()).toBe(1002);
  expect(store.getState().authentication.access_token).toBe(tokens.access_token);
});

test('the query names the app, then what the caller wants, then the store', async () => {
  const address = { id: 2001, zip_code: 2134 };
  queryClient.setQueryData([QUERIES.ADDRESSES, 1001], new Map([[2001, address]]));
  const params = { user_id: 5, q: 'a&b=c d+é', list: [1, 2], none: null, off: false, empty: '' };
  await fetchWithAuth(`${ENDPOINT.USER}?page=2`, { params, includeStoreParams: true });
  expect(Object.entries(world.requests[0]!.query)).toEqual(
    Object.entries({
      page: '2',
      white_label_key: 'larko',
      bucket_number: '1',
      'App-Version': '1.0.0',
      binary_version: '100',
      js_version: JS_BUILD_VERSION_ID,
      Platform: 'ios',
      user_id: '1001',
      q: 'a&b=c d+é',
      list: '1,2',
      off: 'false',
      empty: '',
      metro_id: '71',
      store_id: '1',
      store_location_id: '101',
      zip: '02134',
    }),
  );
});

test('whoever picks up shops at the location of their address', async () => {
  store.dispatch(login({ email: 'max@example.com', password: 'basket1' }));
  await pass(2);
  const { default_shopping_address_id: id = 0, addresses } = world.customers[1013]!;
  queryClient.setQueryData([QUERIES.ADDRESSES, 1013], new Map([[id, addresses[id]]]));
  await getUser({ includeStoreParams: true });
  expect(world.requests.at(-1)!.query).toMatchObject({ store_id: '1', store_location_id: '102' });
});

test('while an order is edited, requests name its store; without one the customer’s own', async () => {
  store.dispatch(setContext('Order'));
  await getUser({ includeContextParams: true });
  expect(notify).toHaveBeenCalledTimes(1);

  const order = {
    id: 7,
    status: 'open',
    store: { store_id: 4, store_location_id: 401, metro_id: 72 },
    customer_address: { zip_code: '94110' },
  };
  store.dispatch({ type: 'FETCH_ORDER_SUCCESS', payload: { order } });
  store.dispatch({ type: 'SET_OPEN_ORDER', payload: { orderId: 7 } });
  await getUser({ includeContextParams: true });
  const asked = world.requests.filter(({ key }) => key === 'USER');
  expect(asked.map(({ query }) => [query.store_location_id, query.zip])).toEqual([
    ['101', undefined],
    ['401', '94110'],
  ]);
});

test('GraphQL gets the token, when there is one, and the app’s name', async () => {
  const ask = () => gqlRequest('query { shopperProfile { data } }', { shopperId: 0 });
  expect(await ask()).toEqual({ shopperProfile: { data: null } });
  expect(world.requests[0]).toMatchObject({
    customer_id: 1001,
    query: {},
    headers: { 'apollographql-client-name': 'mobile-larko-ios' },
  });

  store.dispatch(logOut());
  await expect(ask()).rejects.toMatchObject({ status: 401 });
  expect(world.requests.at(-1)!.headers).not.toHaveProperty('authorization');
});
