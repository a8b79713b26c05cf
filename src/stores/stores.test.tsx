import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { startWorld } from '../../test/backEnd';
import { withProviders } from '../../test/withProviders';
import { readAddresses } from '../addresses/addressCache';
import type { CustomerAddress } from '../addresses/CustomerAddress';
import { AppStack } from '../app/AppStack';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { queryClient } from '../net/queryClient';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { login, logOut } from '../user/userActions';
import { goToChangeStoreModal } from './goToChangeStoreModal';
import { getImageSize, getTopRowLength } from './modals/storeImageLayout';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};
const shown = () => navigatorRef.getCurrentRoute()!;
/** What the list of addresses was opened with. */
const listParams = () =>
  (
    shown().params as {
      params: { addressSelected: (one: CustomerAddress) => void; resolve: never };
    }
  ).params;
const address = (id: number) => readAddresses().get(id)!;

async function openAs(name: string) {
  startWorld();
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
  act(() => {
    listParams().addressSelected(address(2002));
    NavigationService.navigate('ChangeStore', { address: address(2001) });
  });
  await settle();
  screen.getByText('1100 East Sixth Street');
  expect(screen.queryByRole('button', { name: own })).toBeNull();

  await press(/Corner Foods/);
  expect(shown().name).toBe('Home');
  screen.getByRole('button', { name: /Corner Foods. Delivering to: 1100 East Sixth Street/ });
});

test.each([
  ['the store of the link', 2003, /Bay Grocers/, 'Cart'],
  ['another store', 2002, /Corner Foods/, 'Home'],
])(
  'where a linked store does not deliver, the customer looks for an address and chooses %s',
  async (_, id, name, end) => {
    await openAs('ana');
    const onConfirm = () => NavigationService.navigate('Cart');
    act(() => void goToChangeStoreModal({ store_id: 4, onConfirm }));
    await settle();
    await press('Change delivery address');
    const { resolve } = listParams();
    act(() => {
      const params = { address: address(id), fromAddress: true, resolve };
      NavigationService.navigate('ChangeStore', params);
    });
    await settle();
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
