import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { Fault } from '../../dev/backend/faults';
import { startWorld } from '../../test/backEnd';
import { withProviders } from '../../test/withProviders';
import { AppStack } from '../app/AppStack';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { queryClient } from '../net/queryClient';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { login, logOut } from '../user/userActions';
import { goToChangeStoreModal } from './goToChangeStoreModal';
import { getImageSize, getTopRowLength } from './modals/storeImageLayout';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await settle();
};
const shown = () => navigatorRef.getCurrentRoute()!;

async function openAs(name: string, faults: Fault[] = []) {
  startWorld().faults.push(...faults);
  await persistor.restored;
  store.dispatch(login({ email: `${name}@example.com`, password: 'basket1' }));
  await waitFor(() => expect(store.getState().user.id).toBeDefined());
  render(
    <NavigationContainer ref={navigatorRef}>
      <AppStack />
    </NavigationContainer>,
    withProviders,
  );
  await settle();
}
afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await settle();
  queryClient.clear();
});

test('another address has no store yet, and gets the one that is chosen for it', async () => {
  await openAs('ana');
  await press(/^Selected store: Green Market/);
  const own = 'Green Market, active.';
  screen.getByRole('button', { name: own });
  await press('Change');
  await press(/^1100 East Sixth Street/, 'radio');
  screen.getByText('1100 East Sixth Street');
  expect(screen.queryByRole('button', { name: own })).toBeNull();

  await press(/Corner Foods/);
  expect(shown().name).toBe('Home');
  screen.getByRole('button', { name: /Corner Foods. Delivering to: 1100 East Sixth Street/ });
});

test('who asks for the stores before their address is known sees them as soon as it is', async () => {
  await openAs('ana', [{ match: 'CUSTOMER_FETCH_ADDRESSES GET', delay_ms: 3000 }]);
  await press(/^Selected store: Green Market/);
  expect(screen.queryByText('214 Willow Street')).toBeNull();
  for (let i = 0; i < 4; i++) await settle();
  screen.getByText('214 Willow Street');
  screen.getByRole('button', { name: 'Green Market, active.' });
});

test.each([
  ['the store of the link', /^75 Harvard Avenue/, /Bay Grocers/, 'Cart'],
  ['another store', /^1100 East Sixth Street/, /Corner Foods/, 'Home'],
])(
  'where a linked store does not deliver, the customer looks for an address and chooses %s',
  async (_, address, name, end) => {
    await openAs('ana');
    const onConfirm = () => NavigationService.navigate('Cart');
    act(() => void goToChangeStoreModal({ store_id: 4, onConfirm }));
    await settle();
    await press('Change delivery address');
    await press(address, 'radio');
    await press(name);
    expect(shown().name).toBe(end);
  },
);

test('new stores lead to all stores, a single one into its aisles', async () => {
  await openAs('nell');
  const stores = [21, 22].map((id) => ({
    id,
    name: `Store ${id}`,
    description: '',
    circular_image: '',
    recently_launched: true,
  }));
  act(() => NavigationService.push('StoreDiscoveryModal', { stores }));
  await settle();
  screen.getByText('New stores now available');
  await press('Browse stores');
  expect(shown().name).toBe('ChangeStore');

  act(() => NavigationService.push('StoreDiscoveryModal', { stores: stores.slice(0, 1) }));
  await settle();
  screen.getByText('Store 21 is now available');
  await press('Browse the aisles');
  expect(shown().name).toBe('Home');
  expect(store.getState().groceryStore.name).toBe('Prairie Fresh');
});

test.each([
  [1, 1, 104],
  [2, 2, 104],
  [3, 3, 80],
  [4, 2, 64],
  [5, 2, 56],
  [6, 3, 56],
  [7, 3, 56],
])('of %i logos the first row has %i, each %i wide', (count, row, size) => {
  expect([getTopRowLength(count), getImageSize(count)]).toEqual([row, size]);
});
