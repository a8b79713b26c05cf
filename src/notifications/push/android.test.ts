import { asCustomer } from '../../../test/asCustomer';
import { phone, phoneNotifications } from '../../../test/phoneNotifications';
import { wait } from '../../../test/time';
import { showSoftPromptIfNeeded } from '../../startup/showSoftPromptIfNeeded';
import { subscribeToAction } from '../../state/actionListeners';
import { store } from '../../state/store';
import { initializePushNotifications, logoutPushNotifications } from '../pushNotificationsActions';

jest.mock('../../platform/Platform', () => ({
  Platform: Object.assign((_: unknown, onAndroid: unknown) => onAndroid, {
    OS: 'android',
    Version: 33,
  }),
}));

test('an Android phone that starts without a network gets pushes once it is back in use', async () => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  phone.isAllowed = false; // it has an address for pushes all the same
  const world = await asCustomer('ana@example.com');
  jest
    .spyOn(phoneNotifications, 'getDevicePushTokenAsync')
    .mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  store.dispatch(initializePushNotifications());
  await wait(1000);
  store.dispatch({ type: 'APP_RESUME' });
  await wait(1000);
  expect(world.customers[1001]!.device).toMatchObject({ device_token: phone.token });
  store.dispatch(logoutPushNotifications());
});

test.each([
  [false, 1],
  [true, 0], // in its settings
])(
  'Android 13 shows no notification unasked: allowed %j, questions %i',
  async (isAllowed, count) => {
    phone.isAllowed = isAllowed;
    await asCustomer('ana@example.com');
    const asked = jest.fn();
    const stop = subscribeToAction('SHOW_SOFT_PROMPT_ACTION_SHEET', ({ payload }) => {
      asked();
      payload.onClose();
    });
    await showSoftPromptIfNeeded();
    stop();
    expect(asked).toHaveBeenCalledTimes(count);
  },
);
