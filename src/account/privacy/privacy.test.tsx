import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { RequestName } from '../../../dev/backend/request';
import { requestsTo } from '../../../test/asCustomer';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { getCurrentRouteName, NavigationService } from '../../navigation/NavigationService';
import { crashReporter } from '../../platform/stand-ins/crashReporter';
import { store } from '../../state/store';
import { getUserId } from '../../user/userSelectors';
import { isSameEmail } from './isSameEmail';

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const alert = jest.spyOn(Alert, 'alert');
/** Presses a button of the open question. */
const answer = (text: string) =>
  act(async () => alert.mock.lastCall![2]!.find((button) => button.text === text)!.onPress!());

async function openSegment(title: string) {
  alert.mockReset();
  const world = await openApp('Sam.Stone@Example.com');
  for (const name of ['Account', 'DataAndPrivacy', 'ManageDataAndPrivacy'] as const)
    act(() => NavigationService.push(name));
  await pass(1);
  press(`${title}, double tap to expand section`);
  return world;
}
const typeEmail = (text: string) =>
  fireEvent.changeText(screen.getByLabelText('Confirm email address'), text);

test.each([
  ['ana@example.com', 'ana@example.com', true],
  ['ANA@example.com', 'ana@Example.com', true],
  ['ana@example.comm', 'ana@example.com', false],
  ['ana+shop@example.com', 'ana+shop@example.com', true],
  ['anaaa@exampleXcom', 'ana+@example.com', false],
  ['', '', false],
])('"%s" confirms the address "%s": %s', (typed, email, isSame) => {
  expect(isSameEmail(typed, email)).toBe(isSame);
});

test('a copy of the data is asked for once the address is confirmed, and has a receipt', async () => {
  await openSegment('Access my data');
  press('Request my data');
  await pass(1);
  expect(getCurrentRouteName()).toBe('ManageDataAndPrivacy');

  typeEmail('SAM.STONE@EXAMPLE.COM');
  press('Access my data, double tap to close section');
  press('Access my data, double tap to expand section');
  expect(screen.getByDisplayValue('sam.stone@example.com')).toBeTruthy();
  press('Request my data');
  await pass(2);
  expect(screen.getByText('Your request ID is: #7001.')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('Close'));
  await pass(1);
  expect(getCurrentRouteName()).toBe('Account');
});

test('the address to confirm is that of now, also when another device has changed it', async () => {
  const world = await openSegment('Delete my data and account');
  act(() => NavigationService.pop());
  world.customers[1019]!.email = 'stone@example.com';
  act(() => NavigationService.push('ManageDataAndPrivacy'));
  await pass(1);
  press('Access my data, double tap to expand section');
  typeEmail('stone@example.com');
  press('Request my data');
  await pass(1);
  expect(requestsTo(world, 'IDENTITY_REQUEST_DATA_COPY')[0]?.body).toEqual({
    email: 'stone@example.com',
  });
});

test.each<[title: string, button: string, RequestName]>([
  ['Access my data summary', 'View data summary', 'IDENTITY_REQUEST_DATA_SUMMARY'],
  ['Access my data', 'Request my data', 'IDENTITY_REQUEST_DATA_COPY'],
  ['Delete my data and account', 'Delete data & account', 'IDENTITY_DELETE_ACCOUNT'],
])('%s: a failure is told, and can be tried again', async (title, button, match) => {
  const world = await openSegment(title);
  if (screen.queryByLabelText('Confirm email address')) typeEmail('sam.stone@example.com');
  world.faults.push({ match, status: 500, body: { error: { message: 'Not today.' } } });
  press(button);
  if (match === 'IDENTITY_DELETE_ACCOUNT') await answer('Confirm');
  await pass(1);
  expect(alert.mock.lastCall!.slice(0, 2)).toEqual(['Please try again later', 'Not today.']);
  expect(getUserId(store.getState())).toBe(1019);
  expect(screen.getByRole('button', { name: button })).toBeEnabled();
});

test.each([{}, { after: true }])(
  'an account is deleted after a last question, and nobody stays signed in to it: %j',
  async (fault) => {
    jest.spyOn(crashReporter, 'notify').mockImplementation(NOOP); // without the answer the token is refused
    const world = await openSegment('Delete my data and account');
    typeEmail('sam.stone@example.com');
    press('Delete data & account');
    await answer('Cancel');
    await pass(1);
    expect(world.customers[1019]).toBeDefined();

    world.faults.push({ match: 'IDENTITY_DELETE_ACCOUNT', delay_ms: 2000, ...fault });
    press('Delete data & account');
    await answer('Confirm');
    act(() => NavigationService.popToTop());
    await pass(4);
    expect(world.customers[1019]).toBeUndefined();
    expect(getUserId(store.getState())).toBeUndefined();
    expect(alert).toHaveBeenCalledTimes(2);
  },
);
