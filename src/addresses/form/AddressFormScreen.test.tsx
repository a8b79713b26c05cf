import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startWorld } from '../../../test/backEnd';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { Root } from '../../app/Root';
import { NavigationService, navigatorRef } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { continueAsGuest } from '../../user/userActions';
import type { CustomerAddress, NewAddress } from '../CustomerAddress';

const FOUND = { street1: '12 Elm Street', city: 'Austin', state: 'TX', zip_code: '78701' };
const SAVED = { ...FOUND, id: 7 } as CustomerAddress;

async function openForm(address?: NewAddress) {
  const world = startWorld();
  render(<Root />);
  await pass(1);
  act(() => void store.dispatch(continueAsGuest()));
  await pass(5);
  act(() => navigatorRef.navigate('AuthEditAddress', { address }));
  await pass(1);
  return world;
}
const saveButtons = () => screen.getAllByRole('button', { name: 'Save' });
/** To screen readers the card offers it as an action. */
const HIDDEN = { includeHiddenElements: true };
const canSave = () => saveButtons().map((button) => !button.props.accessibilityState.disabled);

test.each<[string, NewAddress | undefined, title: string, isReady: boolean]>([
  ['that was found', FOUND, 'Confirm address', true],
  ['that lacks its zip code', { ...FOUND, zip_code: '' }, 'Confirm address', false],
  ['that is saved', SAVED, 'Edit address', false],
  ['that is to be typed', undefined, 'Add address', false],
])('an address %s', async (_, address, title, isReady) => {
  await openForm(address);
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(canSave()).toEqual([isReady, isReady]);
  fireEvent.changeText(screen.getByLabelText('City'), 'Round Rock');
  expect(canSave()).toEqual([true, true]);
});

test('hasty presses save an address once, and the stores there follow', async () => {
  const world = await openForm(FOUND);
  world.faults.push({ match: 'CUSTOMER_FETCH_ADDRESSES POST', delay_ms: 1500 });
  for (const button of [...saveButtons(), ...saveButtons()]) fireEvent.press(button);
  await pass(1);
  expect(canSave()).toEqual([false, false]);
  expect(screen.getByLabelText('City').props.editable).toBe(false);
  for (const button of saveButtons()) fireEvent.press(button);
  await pass(2);
  const sent = world.requests.filter(
    ({ key, method }) => /ADDRESSES/.test(key) && method === 'POST',
  );
  expect(sent).toHaveLength(1);
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'AuthChangeStore',
    params: { address: { ...FOUND, id: expect.any(Number) } },
  });
});

test('the return key of the last field saves what the button would save', async () => {
  await openForm({ ...FOUND, zip_code: '' });
  const submit = async () => {
    fireEvent(screen.getByLabelText('Zip code'), 'submitEditing');
    await pass(2);
    return navigatorRef.getCurrentRoute()!.name;
  };
  expect(await submit()).toBe('AuthEditAddress');
  fireEvent.changeText(screen.getByLabelText('Zip code'), FOUND.zip_code);
  expect(await submit()).toBe('AuthChangeStore');
});

test('the stores of another town follow, though the form was closed before the address was saved', async () => {
  const world = await openApp('ana@example.com');
  act(() => NavigationService.push('Addresses'));
  await pass(1);
  fireEvent.press(screen.getByTestId('address-edit-0', HIDDEN));
  await pass(1);
  fireEvent.changeText(screen.getByLabelText('Zip code'), '02134');
  world.faults.push({ match: 'CUSTOMER_ADDRESS PATCH', delay_ms: 1500 });
  fireEvent.press(saveButtons()[0]!);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await pass(1);
  expect(navigatorRef.getCurrentRoute()!.name).toBe('Addresses');
  await pass(2);
  expect(navigatorRef.getCurrentRoute()).toMatchObject({
    name: 'ChangeStore',
    params: { address: { id: 2001, zip_code: '02134' } },
  });
});

test.each([
  [
    'Apartment/Suite # (optional)',
    'Apt 4',
    { street2: 'Apt 4', street1: '9 New Street', zip_code: '02134' },
  ],
  [
    'City',
    'Round Rock',
    { street2: 'Gate code 77', city: 'Round Rock', street1: '214 Willow Street' },
  ],
])(
  'who changes "%s" leaves what another device has changed beside it',
  async (field, text, saved) => {
    const world = await openApp('ana@example.com');
    const address = world.customers[1001]!.addresses[2001]!;
    act(() => NavigationService.push('Addresses'));
    await pass(1);
    fireEvent.press(screen.getByTestId('address-edit-0', HIDDEN));
    await pass(1);
    const elsewhere = { street1: '9 New Street', street2: 'Gate code 77', zip_code: '02134' };
    Object.assign(address, elsewhere, { order_delivery_type: 'pickup' });
    fireEvent.changeText(screen.getByLabelText(field), text);
    fireEvent.press(saveButtons()[0]!);
    await pass(2);
    expect(address).toMatchObject({ ...saved, order_delivery_type: 'pickup' });
    expect(navigatorRef.getCurrentRoute()!.name).toBe('Addresses'); // their store is none of this change
  },
);
