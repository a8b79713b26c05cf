import { act, fireEvent, screen } from '@testing-library/react-native';
import { requestsTo } from '../../test/asCustomer';
import { openApp } from '../../test/openApp';
import { pass, wait } from '../../test/time';
import { NavigationService, navigatorRef } from '../navigation/NavigationService';
import { store } from '../state/store';
import { refreshUser } from '../user/userActions';
import { goToChangeStoreModal } from './goToChangeStoreModal';
import { getImageSize, getTopRowLength } from './modals/storeImageLayout';

const press = async (name: string | RegExp, role: 'button' | 'radio' = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass(1);
};
const shown = () => navigatorRef.getCurrentRoute()!;

test('another address has no store yet, and gets the one that is chosen for it', async () => {
  await openApp('ana@example.com');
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

test('an address that moves to another town gets the stores of that town, the current one at once', async () => {
  await openApp('ana@example.com');
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  await press(/^1100 East Sixth Street/, 'radio');
  screen.getByText('Corner Foods');
  await press('Close');

  const edit = async (index: number, field: string, text: string) => {
    const name = `address-edit-${index}`;
    fireEvent.press(screen.getByTestId(name, { includeHiddenElements: true }));
    await pass(1);
    fireEvent.changeText(screen.getByLabelText(field), text);
    fireEvent.press(screen.getAllByRole('button', { name: 'Save' })[0]!);
    await pass(1);
  };
  await edit(1, 'Zip code', '02134');
  await press(/^1100 East Sixth Street/, 'radio');
  screen.getByText('Bay Grocers');
  expect(screen.queryByText('Corner Foods')).toBeNull();
  await press('Close');

  await edit(0, 'City', 'Round Rock');
  expect(shown().name).toBe('Addresses');
  await edit(0, 'Zip code', '02134');
  await pass(1);
  await press(/Bay Grocers/);
  screen.getByRole('button', { name: /Bay Grocers. Delivering to: 214 Willow Street/ });
});

test('so does one that another device has moved', async () => {
  const world = await openApp('ana@example.com');
  await press(/^Selected store: Green Market/);
  screen.getByText('Corner Foods');
  world.customers[1001]!.addresses[2001]!.zip_code = '02134';
  act(() => void store.dispatch(refreshUser()));
  await pass(1);
  screen.getByText('Bay Grocers');
  expect(screen.queryByText('Corner Foods')).toBeNull();
});

test('an address that another device has deleted says so, and leaves the list', async () => {
  const world = await openApp('ana@example.com');
  const { addresses } = world.customers[1001]!;
  const [one, other] = [/^1100 East Sixth Street/, /^75 Harvard Avenue/];
  const gone = 'This address has been deleted.';
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  await press(other, 'radio');
  await press('Change');
  delete addresses[2002];
  await press(one, 'radio');
  screen.getByText(gone);
  await press('Change');
  expect(screen.queryByRole('radio', { name: one })).toBeNull();

  await press(other, 'radio');
  delete addresses[2003];
  await press(/Bay Grocers/); // its stores were known
  screen.getByText(gone);
  await press('Change');
  expect(screen.queryByRole('radio', { name: other })).toBeNull();
});

test('while nobody can tell whether an address was deleted, its stores can be asked for again', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: 'CUSTOMER_FETCH_ADDRESSES', status: 503, times: 0 });
  delete world.customers[1001]!.addresses[2002];
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  await press(/^1100 East Sixth Street/, 'radio');
  await pass(5);
  screen.getByRole('button', { name: /Try again/ });
});

test('of quick taps on stores the last one counts, and a double tap is one', async () => {
  const world = await openApp('ana@example.com');
  world.faults.push({ match: 'GROCERY_STORE', delay_ms: 2000, times: 0 });
  await press(/^Selected store: Green Market/);
  for (const name of [/Corner Foods/, /Green Market/, /Corner Foods/, /Corner Foods/]) {
    fireEvent.press(screen.getByRole('button', { name }));
    await wait(200);
  }
  await pass(5);
  screen.getByRole('button', { name: /^Selected store: Corner Foods/ });
  expect(requestsTo(world, 'GROCERY_STORE')).toHaveLength(2);
});

test('stores that are not found for an address that is still there can be asked for again', async () => {
  const world = await openApp('ana@example.com');
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  world.faults.push({ match: 'STORES_AND_PICKUPS', status: 404 });
  await press(/^1100 East Sixth Street/, 'radio');
  await press(/Try again/);
  screen.getByRole('button', { name: /Corner Foods/ });
});

test('where no store delivers there is a word of it, and the places to pick up from come first', async () => {
  const world = await openApp('ana@example.com');
  Object.assign(world.places['78702']!, { delivery: [], pickup: [102] });
  world.places['02134']!.delivery = [];
  const changeTo = async (address: RegExp) => {
    await press('Change');
    await press(address, 'radio');
  };
  const openTab = () => screen.queryByRole('tab', { name: /^(Delivery|Pickup)/, selected: true });
  await press(/^Selected store: Green Market/);
  // The second time the stores are known already.
  for (const _ of [1, 2]) {
    await changeTo(/^1100 East Sixth Street/);
    expect(openTab()).toHaveTextContent('Pickup');
    await changeTo(/^214 Willow Street/);
    expect(openTab()).toHaveTextContent('Delivery');
  }
  await changeTo(/^75 Harvard Avenue/);
  screen.getByText('No store delivers to this address yet.');
  expect(openTab()).toBeNull();
});

test('an address that moves to a town without pickup names no place to pick up from', async () => {
  await openApp('max@example.com', { settings: { habits: ['empty lists are null'] } });
  screen.getByRole('button', { name: /Pickup from: 5 Oak Avenue/ });
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  fireEvent.press(screen.getByTestId('address-edit-0', { includeHiddenElements: true }));
  await pass(1);
  fireEvent.changeText(screen.getByLabelText('Zip code'), '78664');
  fireEvent.press(screen.getAllByRole('button', { name: 'Save' })[0]!);
  await pass(1);
  await press('Close');
  act(() => NavigationService.navigate('Home'));
  await pass(1);
  screen.getByRole('button', { name: 'Selected store: Green Market. Change store or address.' });
});

test('who asks for the stores before their address is known sees them as soon as it is', async () => {
  await openApp('ana@example.com', {
    faults: [{ match: 'CUSTOMER_FETCH_ADDRESSES GET', delay_ms: 3000 }],
  });
  await press(/^Selected store: Green Market/);
  expect(screen.queryByText('214 Willow Street')).toBeNull();
  await pass(4);
  screen.getByText('214 Willow Street');
  screen.getByRole('button', { name: 'Green Market, active.' });
});

test.each([
  ['the store of the link', /^75 Harvard Avenue/, /Bay Grocers/, 'ShoppingCart'],
  ['another store', /^1100 East Sixth Street/, /Corner Foods/, 'Home'],
])(
  'where a linked store does not deliver, the customer looks for an address and chooses %s',
  async (_, address, name, end) => {
    await openApp('ana@example.com');
    const onConfirm = () => NavigationService.navigate('Cart');
    act(() => void goToChangeStoreModal({ store_id: 4, onConfirm }));
    await pass(1);
    await press('Change delivery address');
    await press(address, 'radio');
    await press(name);
    expect(shown().name).toBe(end);
  },
);

test('new stores lead to all stores, a single one into its aisles', async () => {
  await openApp('nell@example.com');
  const stores = [21, 22].map((id) => ({
    id,
    name: `Store ${id}`,
    description: '',
    circular_image: '',
    recently_launched: true,
  }));
  act(() => NavigationService.push('StoreDiscoveryModal', { stores }));
  await pass(1);
  screen.getByText('New stores now available');
  await press('Browse stores');
  expect(shown().name).toBe('ChangeStore');

  act(() => NavigationService.push('StoreDiscoveryModal', { stores: stores.slice(0, 1) }));
  await pass(1);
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
