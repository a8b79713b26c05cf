import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { Fault } from '../../dev/backend/faults';
import { startWorld } from '../../test/backEnd';
import { pass } from '../../test/time';
import { navigatorRef } from '../navigation/NavigationService';
import { store } from '../state/store';
import { continueAsGuest, login, logOut, type UserAction } from '../user/userActions';
import { Root } from './Root';

const logIn = (name: string) => login({ email: `${name}@example.com`, password: 'basket1' });
const getRoute = () => navigatorRef.getCurrentRoute()?.name;

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await pass(5);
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
