import { asCustomer } from '../../../test/asCustomer';
import { phone, phoneNotifications } from '../../../test/phoneNotifications';
import { wait } from '../../../test/time';
import { store } from '../../state/store';
import { initializePushNotifications, logoutPushNotifications } from '../pushNotificationsActions';

jest.mock('../../platform/Platform', () => ({
  Platform: Object.assign((_: unknown, onAndroid: unknown) => onAndroid, { OS: 'android' }),
}));

test('an Android phone that starts without a network gets pushes once it is back in use', async () => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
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
