import { act, fireEvent, screen } from '@testing-library/react-native';
import { Camera, type CameraViewProps } from 'expo-camera';
import { Alert, Linking } from 'react-native';
import { requestsTo } from '../../test/asCustomer';
import { openApp } from '../../test/openApp';
import { pass } from '../../test/time';
import { NavigationService } from '../navigation/NavigationService';
import { queryClient } from '../net/queryClient';
import { told } from '../platform/stand-ins/told';
import * as html from '../text/parseHtml';

jest.mock('expo-camera', () => ({
  CameraView: 'CameraView',
  Camera: { requestCameraPermissionsAsync: jest.fn(async () => ({ granted: true })) },
}));
afterEach(() => jest.spyOn(console, 'error').mockRestore());

const ANA = 'ana@example.com';
const [GREEN_REWARDS, WIDE_STREET_POINTS] = [81, 83];

const shown = NavigationService.getCurrentRouteName;
const button = (name: string) => screen.getAllByRole('button', { name })[0]!;
const field = (name: string) => screen.getByPlaceholderText(name);
const camera = () => screen.UNSAFE_getByType('CameraView' as never).props as CameraViewProps;
async function press(name: string) {
  fireEvent.press(button(name));
  await pass(2);
}
async function open(name: string, params?: object) {
  act(() => NavigationService.navigate('Account', { screen: name, params, initial: false }));
  await pass(2);
}
const openForm = (programId: number) => open('LoyaltyProgramForm', { programId });
async function refetch() {
  act(() => void queryClient.invalidateQueries());
  await pass(1);
}

test('a list that could not be read offers another try, and an empty one the sale items', async () => {
  const world = await openApp(ANA);
  world.faults.push({ match: 'LOYALTY_PROGRAMS GET', status: 500 });
  world.loyalty_programs = {};
  await open('LoyaltyPrograms');
  expect(screen.queryByText('No rewards card available')).toBeNull();

  fireEvent.press(screen.getByText('Try again'));
  await pass(1);
  await press('View other promotions');
  expect(shown()).toBe('SearchScreen');
  act(NavigationService.pop);
  expect(shown()).toBe('Account');
});

test('only a change can be saved, also by the return key, and what is entered outlives every refetch', async () => {
  const world = await openApp(ANA);
  await openForm(GREEN_REWARDS);
  const submit = async () => {
    fireEvent(field('Card number'), 'submitEditing');
    await pass(2);
  };
  await submit();
  expect(shown()).toBe('LoyaltyProgramForm');
  for (const [text, canSave] of [
    ['', false],
    ['4400123456', false],
    ['4400999999', true],
  ] as const) {
    fireEvent.changeText(field('Card number'), text);
    expect(screen.queryAllByRole('button', { name: 'Save', disabled: false }).length > 0).toBe(
      canSave,
    );
  }

  world.loyalty_programs[GREEN_REWARDS]!.callout_text = 'Twice the points';
  await refetch();
  expect(field('Card number')).toHaveDisplayValue('4400999999');

  const ana = world.customers[1001]!;
  ana.loyalty![GREEN_REWARDS] = { card_number: '7700123456' };
  await refetch();
  expect(field('Card number')).toHaveDisplayValue('4400999999');

  await submit();
  expect(ana.loyalty![GREEN_REWARDS]).toEqual({ card_number: '4400999999' });
  expect(shown()).toBe('Account');
});

test('a slow save closes its own form only, and the list is read until it shows the card', async () => {
  const world = await openApp(ANA);
  await open('LoyaltyPrograms');
  await press('Edit');
  fireEvent.changeText(field('Card number'), '4400999999');
  world.faults.push({ match: 'LOYALTY_PROGRAMS GET', status: 500, delay_ms: 3000 });
  await press('Save');
  act(() => NavigationService.push('LoyaltyBarcodeScanner', { onScanSuccess: NOOP }));
  await pass(3);
  expect(shown()).toBe('LoyaltyBarcodeScanner');

  await press('Close');
  expect(screen.getByText('4400999999')).toBeTruthy();
});

test('a form that is opened again during a slow save waits for it, and joins nobody twice', async () => {
  const world = await openApp(ANA);
  world.faults.push({ match: 'LOYALTY_PROGRAMS POST', delay_ms: 20_000 });
  for (const number of ['5500123456', '5500999999']) {
    await openForm(84);
    fireEvent.changeText(field('Card number'), number);
    await press('Save');
    await pass(10); // the overlay gives way
    await press('Close');
  }
  await pass(10);
  const joins = requestsTo(world, 'LOYALTY_PROGRAMS').filter(({ method }) => method === 'POST');
  expect(joins).toHaveLength(1);
});

test('a removal that fails keeps the form; one that succeeds tells whoever opened it', async () => {
  const world = await openApp(ANA);
  const alert = jest.spyOn(Alert, 'alert');
  const onLoyaltyProgramUpdated = jest.fn();
  await open('LoyaltyProgramForm', { programId: GREEN_REWARDS, onLoyaltyProgramUpdated });

  world.faults.push({ match: 'DELETE_UPDATE_LOYALTY_PROGRAM DELETE', status: 500 });
  await press('Remove');
  expect(alert.mock.lastCall![0]).toBe('Membership cannot be saved. Please try again later.');
  expect(onLoyaltyProgramUpdated).not.toHaveBeenCalled();

  await press('Remove');
  expect(world.customers[1001]!.loyalty![GREEN_REWARDS]).toBeUndefined();
  expect(onLoyaltyProgramUpdated).toHaveBeenCalledTimes(1);
  expect(shown()).toBe('LoyaltyProgramForm');
});

test.each([
  ['https://example.com/join', 'button', 'LarkoWebView'],
  ['javascript:alert(1)', 'text', 'LoyaltyProgramForm'],
])('a description whose first link is %s is a %s, and leads to %s', async (link, role, route) => {
  const description_html = `<p><b><a href="${link}">Join</a></b> <a href="https://b.test">us</a></p>`;
  await openApp(ANA, { loyalty_programs: { [GREEN_REWARDS]: { description_html } } });
  await openForm(GREEN_REWARDS);
  fireEvent(screen.getAllByRole(role, { name: 'Join us' })[0]!, 'accessibilityAction');
  expect(shown()).toBe(route);
});

test('a description that cannot be parsed is still shown, and reported without the card number', async () => {
  await openApp(ANA);
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  const { parseHtml } = html;
  const parse = jest.spyOn(html, 'parseHtml').mockImplementation((text) => {
    if (text.includes('<')) throw new RangeError('Too deep');
    return parseHtml(text);
  });
  await openForm(GREEN_REWARDS);
  parse.mockRestore();

  expect(screen.getByText(/Earn a point/)).toBeTruthy();
  const reports = told.crashReporter!.filter(([kind]) => kind === 'notify');
  expect(reports).toMatchObject([
    ['notify', {}, { loyaltyProgram: { id: 81, loyalty_type_id: 181 } }],
  ]);
  expect(JSON.stringify(reports)).not.toContain('4400123456');
});

describe('the scanner', () => {
  async function openScanner() {
    await openApp(ANA);
    await openForm(WIDE_STREET_POINTS);
    await press('Scan your loyalty card.');
  }

  test('lights the torch, and of two barcodes hands back the first', async () => {
    await openScanner();
    await press('Flashlight');
    expect(camera().enableTorch).toBe(true);

    const { onBarcodeScanned } = camera();
    act(() => ['111', '222'].forEach((data) => onBarcodeScanned!({ data } as never)));
    await pass(2);
    expect(shown()).toBe('LoyaltyProgramForm');
    expect(field('Card number')).toHaveDisplayValue('111');
  });

  test('without permission leads to the settings, and is gone by then', async () => {
    jest.mocked(Camera.requestCameraPermissionsAsync).mockResolvedValueOnce({} as never);
    const openSettings = jest.spyOn(Linking, 'openSettings');
    await openScanner();
    expect(screen.queryByRole('button', { name: 'Flashlight' })).toBeNull();
    await press('Go to Settings');
    expect(openSettings).toHaveBeenCalled();
    expect(shown()).toBe('LoyaltyProgramForm');
  });

  test('says so when the camera does not start, and can still be closed', async () => {
    await openScanner();
    jest.spyOn(console, 'error').mockImplementation(NOOP);
    act(() => camera().onMountError!({ message: 'In use' }));
    expect(screen.getByText('Problem with your camera')).toBeTruthy();
    await press('Close');
    expect(shown()).toBe('LoyaltyProgramForm');
  });
});
