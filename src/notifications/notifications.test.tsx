import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { startWorld } from '../../test/backEnd';
import { phone, phoneNotifications } from '../../test/phoneNotifications';
import { Root } from '../app/Root';
import { NavigationService } from '../navigation/NavigationService';
import type { AppAction } from '../state/AppAction';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { login, logOut } from '../user/userActions';
import { getUserPermissions } from './notificationsSelectors';
import { showSoftPrompt } from './pushNotificationsActions';

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const dispatch = (action: AppAction) => {
  act(() => void store.dispatch(action));
  return settle();
};
const signIn = (name: string) =>
  dispatch(login({ email: `${name}@example.com`, password: 'basket1' }));
const signOut = () => dispatch(logOut());

let world: ReturnType<typeof startWorld>;
const registrations = () =>
  world.requests.filter(({ body }) => body.device_token).map(({ customer_id }) => customer_id);

beforeEach(async () => {
  jest.setSystemTime(new Date(2030, 2, 9, 12));
  phone.isAllowed = true;
  world = startWorld();
  await persistor.restored;
  render(<Root />);
  await settle();
});
afterEach(async () => {
  await signOut();
  jest.clearAllMocks();
});

test('the phone gets the pushes of whoever is signed in, and the server is told until it has heard', async () => {
  expect(registrations()).toEqual([]);
  world.faults.push({ match: 'USER PATCH', status: 500 });
  await signIn('ana');
  expect(world.customers[1001]?.device).toBeUndefined();
  await dispatch({ type: 'APP_RESUME' });
  await dispatch({ type: 'APP_RESUME' });
  expect(world.customers[1001]?.device).toEqual({
    device_token: phone.token,
    device_type: 'ios',
    app_version: '1.0.0',
  });
  await signOut();
  await signIn('dee');
  expect(registrations()).toEqual([1001, 1001, 1004]);
  await signOut();
  phone.token = 'its next address'; // phones change it now and then
  await signIn('dee');
  expect(world.customers[1004]!.device).toMatchObject({ device_token: phone.token });
});

test('a registration that a failed sign-in has cut off is sent again', async () => {
  world.faults.push({ match: 'USER PATCH', status: 500, delay_ms: 5000 });
  await signIn('ana');
  world.faults.push({ match: 'USER GET', status: 500 });
  await signIn('dee');
  await dispatch({ type: 'APP_RESUME' });
  expect(world.customers[1001]?.device).toBeDefined();
});

test('a phone that cannot listen for pushes is asked all the same, and a sign-out ends the question', async () => {
  await signIn('ana');
  await signOut();
  jest.spyOn(console, 'error').mockImplementationOnce(NOOP);
  jest.spyOn(phoneNotifications, 'addNotificationReceivedListener').mockImplementationOnce(() => {
    throw new Error('no service');
  });
  await signIn('ana');
  const onClose = jest.fn();
  await dispatch(showSoftPrompt(onClose));
  expect(screen.getByText('Enable notifications?')).toBeOnTheScreen();
  await signOut();
  expect(onClose).toHaveBeenCalled();
});

test.each([
  [{ body: 'Your order is here' }, ['', 'Your order is here']],
  [{ title: 'Delivered', body: 'Your order is here' }, ['Delivered', 'Your order is here']],
  [{ title: 'Delivered' }, undefined],
])('a notification %j that arrives in the app is shown as %j', async (content, shown) => {
  await signIn('ana');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  phone.receive(content);
  expect(alert.mock.lastCall?.slice(0, 2)).toEqual(shown);

  await signOut();
  alert.mockClear();
  phone.receive(content);
  expect(alert).not.toHaveBeenCalled();
});

const NONE = {
  pushNotificationsAllowed: undefined,
  pushPermissionsAttempted: undefined,
  pushPermissionsAttemptedDate: undefined,
};
const REFUSED = {
  pushNotificationsAllowed: false,
  pushPermissionsAttempted: true,
  pushPermissionsAttemptedDate: '03/09/2030',
};
interface Given {
  answer?: boolean;
  declinedHardPrompt?: boolean;
}
test.each<[string, Given, object]>([
  ['Not now', {}, { ...REFUSED, declinedHardPrompt: false }],
  ['Yes', { answer: false }, { ...REFUSED, declinedHardPrompt: true }],
  ['Yes', { answer: true }, { declinedHardPrompt: false }],
  ['Go to Settings', { declinedHardPrompt: true }, { ...REFUSED, declinedHardPrompt: true }],
  ['the back button', {}, { declinedHardPrompt: false }],
])('asked for notifications, %p after %j leaves %j', async (button, given, kept) => {
  const { answer = false, declinedHardPrompt = false } = given;
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await signIn('dee');
  Object.assign(phone, { isAllowed: false, answer }); // any earlier, the start would ask by itself
  await dispatch({
    type: 'UPDATE_USER',
    payload: { permissions: { ...NONE, declinedHardPrompt } },
  });
  const [onClose, onSecondClose] = [jest.fn(), jest.fn()];
  await dispatch(showSoftPrompt(onClose));
  await dispatch(showSoftPrompt(onSecondClose));
  expect([onClose, onSecondClose].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);

  if (button === 'the back button') act(() => NavigationService.pop());
  else fireEvent.press(screen.getByText(button));
  await settle();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(getUserPermissions(store.getState())).toEqual(kept);
  expect(openSettings).toHaveBeenCalledTimes(declinedHardPrompt ? 1 : 0);
  expect(phone.isAllowed).toBe(answer);
});
