import { NavigationContainer, type StaticScreenProps } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import { startWorld } from '../../test/backEnd';
import { navigatorRef, NavigationService } from '../navigation/NavigationService';
import type { Routes } from '../navigation/routes';
import { told } from '../platform/stand-ins/told';
import { persistor } from '../state/persistor';
import { store } from '../state/store';
import { continueAsGuest } from '../user/userActions';
import { continueWithApple, continueWithFacebook, continueWithGoogle } from './ssoActions';

/** Screens come and go at the end of each `act` only. */
async function settle() {
  for (let step = 0; step < 3; step++) await act(() => jest.advanceTimersByTimeAsync(2000));
}
const happened = jest.fn();
let world: ReturnType<typeof startWorld>;

/** What the name form is answered as soon as it is open. */
let typed: [string, string] | undefined;
function NameForm({
  route,
}: StaticScreenProps<{ onSubmit: (first: string, last: string) => void }>) {
  useEffect(() => {
    happened('name form');
    setTimeout(() => {
      NavigationService.pop();
      if (typed) route.params.onSubmit(...typed);
    });
  }, [route]);
  return null;
}
const Stack = createStackNavigator<Routes>();

beforeAll(() => persistor.restored);
beforeEach(() => {
  world = startWorld();
  happened.mockReset();
  told.analytics = [];
  typed = ['Ana', 'Souza'];
  render(
    <NavigationContainer ref={navigatorRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Welcome">{() => null}</Stack.Screen>
        <Stack.Screen name="WelcomeNameForm" component={NameForm as never} />
        <Stack.Screen name="LarkoWebView">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
});
afterEach(async () => {
  const exchanges = world.requests.filter(({ key }) => key === 'AUTH_OAUTH');
  for (const { headers } of exchanges) expect(headers).not.toHaveProperty('authorization'); // a guest's
  store.dispatch({ type: 'USER_LOGOUT', payload: {} });
  await settle();
  store.dispatch({ type: 'WIPE_STATE' });
  await settle();
});

const KNOWN = 'One that Larko knows';
const NEW = 'A new one';
const NAMELESS = 'A new one without a name';
const BROKEN = 'One that fails';

/** Presses a social button, and answers what is asked then. */
const come =
  (request: typeof continueWithApple, ...answers: string[]) =>
  async () => {
    jest.spyOn(Alert, 'alert').mockImplementation((title, _, buttons) => {
      const answer = answers.shift();
      if (!title.startsWith('Continue')) happened('asked', title.split('\n')[0]);
      buttons!.find(({ text }) => text === answer)!.onPress!();
    });
    store.dispatch(
      request({
        onRegistrationSuccess: (source) => happened('registered', source),
        onFailure: ({ message }) => happened('failure', message),
        goToLogin: () => happened('login'),
      }),
    );
    await settle();
  };
const beGuest = async () => {
  store.dispatch(continueAsGuest());
  await settle();
};
const closeForm = () => {
  typed = undefined;
};
const goOnMeanwhile = () => {
  world.faults.push({ match: 'AUTH_OAUTH', delay_ms: 2000 });
  setTimeout(() => NavigationService.push('LarkoWebView', { sourceURL: '' }), 1000);
};
const refuse =
  (match: 'NEW_USER' | 'UPGRADE_ANONYMOUS_USER' | 'USER', message = '') =>
  () =>
    void world.faults.push({ match, status: 422, body: { error: { message } } });
const tellNoAddress = () =>
  void world.faults.push({ match: '/outside/social/me', status: 200, body: { name: 'Ana Souza' } });
const TAKEN = 'Username has already been taken.';

test.each<[string, (() => unknown)[], string | undefined, unknown[][]]>([
  ['a known account', [come(continueWithGoogle, KNOWN)], 'Uma Shah', []],
  [
    'a new one of Google',
    [come(continueWithGoogle, NEW)],
    'Theo Marsh',
    [['registered', 'google']],
  ],
  [
    'a new one of Facebook, which tells middle names too',
    [come(continueWithFacebook, NEW)],
    'Ana Souza',
    [['registered', 'facebook']],
  ],
  ['a new one of Apple', [come(continueWithApple, NEW)], 'Nora Lind', [['registered', 'apple']]],
  [
    'Apple keeps the name to itself',
    [come(continueWithApple, NAMELESS)],
    'Ana Souza',
    [['name form'], ['registered', 'apple']],
  ],
  [
    'Apple told the name before a registration that failed',
    [refuse('NEW_USER'), come(continueWithApple, NEW), come(continueWithApple, NAMELESS)],
    'Nora Lind',
    [
      ['failure', undefined],
      ['registered', 'apple'],
    ],
  ],
  [
    'the name form is closed, then another way is taken',
    [closeForm, come(continueWithApple, NAMELESS), come(continueWithGoogle, KNOWN)],
    'Uma Shah',
    [['name form'], ['failure', 'SSO_CANCEL']],
  ],
  [
    'the customer reads the terms while a new account is looked for',
    [goOnMeanwhile, come(continueWithApple, NAMELESS)],
    undefined,
    [],
  ],
  [
    'the customer gives up',
    [come(continueWithApple, 'Cancel')],
    undefined,
    [['failure', 'SSO_CANCEL']],
  ],
  [
    'an account of Facebook keeps the e-mail address to itself',
    [tellNoAddress, come(continueWithFacebook, NEW)],
    undefined,
    [['failure', 'SSO_INCOMPLETE']],
  ],
  ['the exchange fails', [come(continueWithApple, BROKEN)], undefined, [['failure', undefined]]],
  [
    'the customer’s record does not load',
    [refuse('USER'), come(continueWithGoogle, KNOWN)],
    undefined,
    [['failure', undefined]],
  ],
  [
    'the e-mail address has an account already',
    [refuse('NEW_USER', TAKEN), come(continueWithGoogle, NEW, 'Cancel')],
    undefined,
    [['asked', 'Good news!']],
  ],
  [
    'so has that of a guest, who wants to use it',
    [beGuest, refuse('UPGRADE_ANONYMOUS_USER', TAKEN), come(continueWithGoogle, NEW, 'Log in')],
    '',
    [['asked', 'Good news!'], ['login']],
  ],
])('%s', async (_, steps, name, said) => {
  for (const step of steps) await step();
  expect(world.customers[store.getState().user.id ?? 0]?.name).toBe(name);
  expect(happened.mock.calls).toEqual(said);
});

test('a guest with a new account stays who they are, with a known one they are somebody else', async () => {
  await beGuest();
  const { id } = store.getState().user;
  await come(continueWithFacebook, NEW)();
  expect(store.getState().user).toMatchObject({ id, name: 'Ana Souza' });

  store.dispatch({ type: 'USER_LOGOUT', payload: {} });
  await settle();
  await beGuest();
  const reset = jest.spyOn(NavigationService, 'reset').mockImplementation();
  await come(continueWithApple, KNOWN)();
  expect(store.getState().user).toMatchObject({ id: 1021, secret: '' });
  expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'App' }] });
});

test('analytics hears whose account it was, and then which provider', async () => {
  await come(continueWithGoogle, KNOWN)();
  const events = told.analytics!.filter(([kind]) => kind === 'track');
  expect(events).toEqual([
    ['track', 'LOGIN_COMPLETED', { email: 'uma@example.com', auth_source: 'google' }],
    ['track', 'Login Completed', { auth_source: 'gplus' }],
  ]);
});
