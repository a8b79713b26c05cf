import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { Fault } from '../../../dev/backend/faults';
import { startWorld } from '../../../test/backEnd';
import { openApp } from '../../../test/openApp';
import { pass } from '../../../test/time';
import { Root } from '../../app/Root';
import { navigatorRef, NavigationService } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { TEXT } from '../../text/TEXT';
import { getAccessToken } from '../../user/authenticationSelectors';
import { addAnonymousUserSecret, logOut } from '../../user/userActions';
import { isLoggingIn } from '../../user/userSelectors';
import { continueWithGoogle } from '../ssoActions';

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);

async function logInAsIda(fault: Fault) {
  startWorld({ faults: [fault] });
  render(<Root />);
  await pass(1);
  press('Log in');
  await pass(1);
  enter('ida');
}
function enter(name: string) {
  fireEvent.changeText(screen.getByLabelText('Email'), `${name}@example.com`);
  fireEvent.changeText(screen.getByLabelText('Password'), 'basket1');
  press('Log in');
}

afterEach(async () => {
  act(() => void store.dispatch(logOut()));
  await pass(2);
});

test.each(['AUTH_CHANNELS', 'AUTH_LOGIN_SEND_CODE'] as const)(
  'whoever gets no code is told so, and can try again at once (%s)',
  async (match) => {
    await logInAsIda({ match, status: 500 });
    await pass(2);
    expect(screen.getByRole('alert')).toHaveTextContent(TEXT.SSO_ERROR_BODY);
    expect(getAccessToken(store.getState())).toBeUndefined();

    press('Log in');
    await pass(3);
    expect(navigatorRef.getCurrentRoute()).toMatchObject({
      name: 'VerifyCode',
      params: { isFromLogin: true, channels: [{ value: 'ida@example.com' }, {}] },
    });
  },
);

test('a guest whose log-in is answered without tokens stays where they are, and is told', async () => {
  const world = await openApp('ana@example.com');
  act(() => {
    store.dispatch(addAnonymousUserSecret('of a guest'));
    NavigationService.push('Login');
  });
  await pass(1);
  const empty = { status: 200, body: {} };
  const late = { match: 'USER', delay_ms: 1500, times: 0 } as const;
  world.faults.push({ match: 'AUTH_LOGIN', ...empty }, { match: 'AUTH_OAUTH', ...empty }, late);
  enter('dee');
  await pass(3);
  expect(screen.getByRole('alert')).toHaveTextContent(TEXT.VIEW_LOGIN_ERROR);

  const onFailure = jest.fn();
  jest
    .spyOn(Alert, 'alert')
    .mockImplementationOnce((_title, _text, buttons) => buttons![0]!.onPress!());
  store.dispatch(continueWithGoogle({ onFailure }));
  await pass(3);
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('whoever closes the log-in while the code is being sent has given up', async () => {
  await logInAsIda({ match: 'AUTH_LOGIN_SEND_CODE', delay_ms: 3000 });
  await pass(1);
  act(() => NavigationService.pop());
  await pass(5);
  expect(navigatorRef.getCurrentRoute()!.name).toBe('Welcome');
  expect(getAccessToken(store.getState())).toBeUndefined();
  expect(isLoggingIn(store.getState())).toBe(false);
});
