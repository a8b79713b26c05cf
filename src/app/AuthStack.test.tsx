import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { expireTokens } from '../../dev/backend/controls';
import type { Fault } from '../../dev/backend/faults';
import { startWorld } from '../../test/backEnd';
import { pass } from '../../test/time';
import { navigatorRef } from '../navigation/NavigationService';
import { store } from '../state/store';
import {
  continueAsGuest,
  fetchUser,
  login,
  logOut,
  upgradeAnonymousUser,
  type UserAction,
} from '../user/userActions';
import { Root } from './Root';

const logIn = (name: string) => login({ email: `${name}@example.com`, password: 'basket1' });
const getRoute = () => navigatorRef.getCurrentRoute()?.name;

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await pass(5);
  jest.restoreAllMocks();
});

test.each<[string, UserAction, start: string, fault?: Partial<Fault>]>([
  ['a new guest', continueAsGuest(), 'AuthNewAddress'],
  ['somebody with two addresses', logIn('kim'), 'Addresses'],
  ['whose list comes late', logIn('kim'), 'Addresses', { delay_ms: 3000 }],
  ['whose list fails', logIn('kim'), 'AuthNewAddress', { status: 500 }],
  ['somebody without a store', logIn('lea'), 'AuthChangeStore'],
])(
  'a set-up goes on where it stopped: %s',
  async (_who, signIn, start, fault = { delay_ms: 0 }) => {
    startWorld({ faults: [{ match: 'CUSTOMER_FETCH_ADDRESSES', ...fault }] });
    render(<Root />);
    await pass(1);
    expect(getRoute()).toBe('Welcome');
    const seen = new Set<string | undefined>();
    navigatorRef.addListener('state', () => seen.add(getRoute()));
    act(() => void store.dispatch(signIn));
    await pass(5);
    expect(getRoute()).toBe(start);
    seen.delete('Welcome');
    expect([...seen]).toEqual([start]); // no other screen in between

    act(() => void store.dispatch(logOut()));
    await pass(1);
    expect(screen.getByText('Get started')).toBeTruthy();
  },
);

test('whoever goes back from the first stores comes to them again with the same address', async () => {
  startWorld();
  render(<Root />);
  await pass(1);
  act(() => void store.dispatch(logIn('lea')));
  await pass(5);
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  await pass(1);
  expect(getRoute()).toBe('Addresses');
  fireEvent.press(screen.getByRole('radio', { name: /^27 Guadalupe Street/ }));
  await pass(1);
  expect(getRoute()).toBe('AuthChangeStore');
  fireEvent.press(screen.getByRole('button', { name: /Corner Foods/ }));
  await pass(2);
  expect(getRoute()).toBe('Home');
});

const zoe = { name: 'Zoe Lark', email: 'zoe@example.com', password: 'basket2' };
const MADE_LATE = { drop: true, after: true, work_ms: 12_000 };
const RENEWAL = 'renewal';

test.each<[string, Partial<Fault>, meanwhile: (UserAction | typeof RENEWAL)[], email: string]>([
  ['an account that was made when nobody waited for it any more', MADE_LATE, [], zoe.email],
  ['none that was refused', { status: 422 }, [], ''],
  ['none that was not there when their tokens were renewed', { drop: true }, [RENEWAL], ''],
  ['none at their own sign-out', { drop: true }, [logOut()], ''],
  ['none of a guest who has signed out', MADE_LATE, [logOut(), continueAsGuest()], ''],
])('a guest whose session the server ends is led to %s', async (_, fault, meanwhile, email) => {
  const world = startWorld({ faults: [{ match: 'UPGRADE_ANONYMOUS_USER', ...fault }] });
  jest.spyOn(console, 'error').mockImplementation(NOOP); // the end of a session is reported
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => {
    buttons!.find(({ text }) => text === 'Log in')!.onPress!();
  });
  render(<Root />);
  await pass(1);
  const steps = [continueAsGuest(), upgradeAnonymousUser(zoe), ...meanwhile, 'end'] as const;
  for (const step of steps) {
    if (typeof step === 'string') expireTokens(world, { refresh: step === 'end' });
    act(() => void store.dispatch(typeof step === 'string' ? fetchUser() : step));
    await pass(15);
  }
  expect(getRoute()).toBe(email ? 'Login' : 'Welcome');
  if (email) expect(screen.getByLabelText('Email').props.value).toBe(email);
});
