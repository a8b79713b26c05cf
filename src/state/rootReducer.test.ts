import { authSuccess } from '../user/authenticationActions';
import type { AppAction } from './AppAction';
import { rootReducer } from './rootReducer';

const initial = rootReducer(undefined, { type: 'APP_PAUSE' });
const used = {
  ...initial,
  authentication: { ...initial.authentication, isHydrated: true, session: 7 },
  context: { context: 'Order' as const },
  user: { ...initial.user, id: 5, name: 'Ada', permissions: { declinedHardPrompt: true } },
};

test('a sign-out leaves the device’s answer about push notifications, and nothing of the customer', () => {
  const after = rootReducer(used, { type: 'LOGOUT_STATE_CLEAR' });
  expect(after).toEqual({
    ...initial,
    authentication: used.authentication,
    user: { permissions: { declinedHardPrompt: true } },
  });
  expect(rootReducer(initial, { type: 'LOGOUT_STATE_CLEAR' }).user).toEqual({ permissions: {} });
});

test('whoever signs in finds nothing of a customer whose tokens could not be read', () => {
  const before = {
    ...initial,
    user: { ...used.user, isLoggingIn: true },
    groceryStore: { ...initial.groceryStore, store_id: 3 },
  };
  const { user, groceryStore } = rootReducer(before, authSuccess({ access_token: 'next' }));
  expect(user).toMatchObject({ isLoggingIn: true, permissions: used.user.permissions });
  expect([user.id, user.name, groceryStore.store_id]).toEqual([undefined, undefined, undefined]);
});

test.each([
  'USER_FETCH_SUCCESS',
  'USER_REGISTER_SUCCESS',
  'USER_CONTINUE_AS_GUEST_SUCCESS',
] as const)('after %s nothing is left of somebody else, not even their offer', (type) => {
  const offer = { isLeadGenPromo: true, series_discount: 12 };
  const before = { ...used, user: { ...used.user, ...offer } };
  const record = (id: number) =>
    ({ type, payload: { user: { id }, oauthData: {} } }) as unknown as AppAction;
  expect(rootReducer(before, record(5))).toMatchObject({
    context: { context: 'Order' },
    user: offer,
  });
  const { context, user } = rootReducer(before, record(6));
  expect(context).toEqual(initial.context);
  expect([user.isLeadGenPromo, user.series_discount]).toEqual([undefined, undefined]);
  expect(user.permissions).toEqual(used.user.permissions);
});

test('a wipe leaves nothing, and ends the session', () => {
  const { authentication, ...others } = rootReducer(used, { type: 'WIPE_STATE' });
  expect({ ...others, authentication: initial.authentication }).toEqual(initial);
  expect(authentication.session).toBe(8);
});
