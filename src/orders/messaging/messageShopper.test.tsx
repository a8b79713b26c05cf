import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { tracked } from '../../../test/tracked';
import { NavigationService } from '../../navigation/NavigationService';
import { deviceStorage } from '../../platform/deviceStorage';
import { told } from '../../platform/stand-ins/told';
import { cleanUpForEducationalSmsSheetViewed } from './educationalSheetViewed';

const KEY = 'messageEducationalSheetViewed';
async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(2);
}

test('only "Start message" opens a message, and only that one introduces the customer', async () => {
  const world = await openApp('ana@example.com');
  world.stores[1]!.name = 'Fruit & Co #2';
  Object.assign(world.orders[100213]!, {
    time_start: '2026-12-28T11:00:00-06:00',
    time_end: '2026-12-28T13:00:00-06:00',
  });
  told.analytics = [];
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  act(() => NavigationService.push('Order', { orderId: 100213 }));
  await pass(2);

  await press('Message Annie R.');
  act(() => NavigationService.pop());
  await pass(2);
  await press('Message Annie R.');
  await press('Cancel');
  expect(openURL).not.toHaveBeenCalled();

  await press('Message Annie R.');
  await press('Start message');
  await press('Message Annie R.');
  const [first, second] = openURL.mock.calls.map(([link]) => new URLSearchParams(link).get('body'));
  expect(first).toBe(
    "Hi Annie, it's your Larko member Ana from your 11 am-1 pm order at Fruit & Co #2.",
  );
  expect(second).toBe('');
  expect(tracked('Action Sheet Viewed')).toHaveLength(3);
  expect(tracked('Action Sheet Button Clicked')).toMatchObject([
    { content: 'cancel_message', order_id: 100213 },
    { content: 'start_message', order_id: 100213 },
  ]);
});

test('a phone that cannot send messages says so, and reports nothing of the message', async () => {
  await openApp('ana@example.com');
  told.crashReporter = [];
  const log = jest.spyOn(console, 'error').mockImplementation(NOOP);
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(NOOP);
  jest
    .spyOn(Linking, 'openURL')
    .mockImplementation(async (link) => Promise.reject(new Error(`Unable to open URL: ${link}`)));
  act(() => NavigationService.push('Order', { orderId: 100213 }));
  await pass(2);
  await press('Message Annie R.');
  await press('Start message');
  expect(alert.mock.lastCall![0]).toBe('This device has no app for that.');
  const reports = [...log.mock.calls, ...told.crashReporter].flat().map(String);
  expect(reports).toContain('Error: No app opens sms:');
  expect(reports.join()).not.toContain('Annie');
});

test.each([
  [[12, 40], '[12]'],
  [[40], null],
])(
  'of the orders 11, 12 and 13, with %j still to come, %s is remembered',
  async (upcoming, kept) => {
    await deviceStorage.setItem(KEY, '[11,12,13]');
    await cleanUpForEducationalSmsSheetViewed(upcoming);
    expect(await deviceStorage.getItem(KEY)).toBe(kept);
  },
);
