import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { wait } from '../../../test/time';
import { navigatorRef } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { APP_LIFECYCLE } from '../../state/actionTypes';
import { sagaMiddleware, store } from '../../state/store';
import { ActionSheetTransition } from '../screen/transitions';
import { hideToastOfFormerScreen } from './hideToastOfFormerScreen';
import { TextToast } from './TextToast';
import { Toast } from './Toast';
import { showToast, takeToastBack, type ToastPayload } from './toastActions';
import { toastSaga } from './toastSaga';

const Stack = createStackNavigator<Routes>();
const say = (text: string, more: Partial<ToastPayload> = {}) =>
  act(() => {
    const toastProps = { text };
    store.dispatch(showToast({ type: 'CANNOT_OPEN_CUSTOM_PRODUCT', toastProps, ...more }));
  });
const shown = () => {
  const texts = screen.queryAllByText(/./).map((text) => text.props.children as string);
  return store.getState().toast.visible ? texts.join() : '';
};

function Broken(): never {
  throw new Error('broken');
}

beforeAll(() => void sagaMiddleware.run(toastSaga));
beforeEach(async () => {
  store.dispatch({ type: APP_LIFECYCLE.APP_RESUME });
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigatorRef} onStateChange={hideToastOfFormerScreen}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="Account">{() => null}</Stack.Screen>
          <Stack.Screen name="Order">{() => null}</Stack.Screen>
          <Stack.Screen name="LearnMoreModal" options={ActionSheetTransition}>
            {() => null}
          </Stack.Screen>
        </Stack.Navigator>
        <Toast
          kinds={{ CANNOT_OPEN_CUSTOM_PRODUCT: () => TextToast, PROMO_PROGRESS: () => Broken }}
        />
      </NavigationContainer>
    </Provider>,
  );
  await wait(0);
});

test('toasts wait for each other: six seconds each, half a second between', async () => {
  say('first');
  say('second');
  await wait(5999);
  expect(shown()).toBe('first');
  await wait(1);
  expect(shown()).toBe('');
  await wait(499);
  expect(shown()).toBe('');
  await wait(1);
  expect(shown()).toBe('second');
});

test('a newer toast with the same name takes the place of the older one, and its full time', async () => {
  say('1 item', { toastId: 'cart' });
  say('saved 1 $', { toastId: 'savings' });
  say('thanks');
  await wait(4000);
  say('2 items', { toastId: 'cart' });
  say('saved 2 $', { toastId: 'savings' });
  await wait(5000);
  expect(shown()).toBe('2 items');
  await wait(1500);
  expect(shown()).toBe('saved 2 $');
  await wait(6500);
  expect(shown()).toBe('thanks');
});

test('an invisible toast takes back the one with its name, shown or waiting', async () => {
  say('3 $ to go', { toastId: 'coupon' });
  say('9 $ to go', { toastId: 'promotion' });
  say('', { toastId: 'promotion', visible: false });
  act(() => void store.dispatch(takeToastBack('CANNOT_OPEN_CUSTOM_PRODUCT', 'coupon')));
  expect(shown()).toBe('');
  screen.getByText('3 $ to go'); // while it fades
  await wait(500);
  expect(shown()).toBe('');
  await wait(500);
  expect(store.getState().toast).toMatchObject({ type: '', toastQueue: [] });
});

test('a kind that nobody draws shows no frame and keeps nobody waiting', async () => {
  const undrawn = { type: 'PPO_UPGRADE_TOAST', actionable: true } as const;
  say('', undrawn);
  expect(screen.queryByLabelText('Close')).toBeNull();
  say('first');
  say('', undrawn);
  say('', undrawn);
  say('second');
  expect(shown()).toBe('first');
  await wait(6500);
  expect(shown()).toBe('second');
});

test('a toast that fails leaves its place to the next one', async () => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  say('first');
  say('', { type: 'PROMO_PROGRESS' });
  say('', { type: 'PROMO_PROGRESS' });
  say('second');
  await wait(6500);
  expect(shown()).toBe('second');
});

test('one that wants an answer stays until it is pressed, or another waits', async () => {
  say('Switch stores', { actionable: true });
  await wait(60_000);
  fireEvent.press(screen.getByText('Switch stores'));
  expect(shown()).toBe('');

  await wait(1000);
  say('Join us', { actionable: true });
  await wait(60_000);
  say('', { toastId: 'coupon', visible: false });
  expect(shown()).toBe('Join us');
  say('Saved');
  await wait(500);
  await wait(500);
  expect(shown()).toBe('Saved');
});

test('a press on a passive toast is meant for what lies below it', () => {
  say('Not saved', { isPassive: true });
  fireEvent.press(screen.getByText('Not saved'));
  expect(shown()).toBe('Not saved');
});

test('a toast goes with its screen, unless the screen went right after raising it', async () => {
  say('old');
  await wait(1000);
  act(() => navigatorRef.navigate('Order', { orderId: 1 }));
  expect(shown()).toBe('');

  await wait(500);
  say('Saved');
  await wait(300);
  act(() => navigatorRef.goBack());
  await wait(5000);
  expect(shown()).toBe('Saved');
  await wait(700);
  expect(shown()).toBe('');
});

test('over a sheet shows only what answers a press there, and the others when it has gone', async () => {
  say('Reported');
  await wait(300);
  act(() => navigatorRef.navigate('LearnMoreModal'));
  expect(shown()).toBe('');
  say('Join us', { actionable: true });
  await wait(10_000);
  expect(shown()).toBe('');
  say('Select a size', { isAnswer: true });
  expect(shown()).toBe('Select a size');
  await wait(10_000);
  expect(shown()).toBe('');

  act(() => navigatorRef.goBack());
  await wait(500);
  expect(shown()).toBe('Reported');
  await wait(6500);
  expect(shown()).toBe('Join us');
});

test('coming back to the app finds no toast of former times', async () => {
  say('first');
  say('second');
  act(() => void store.dispatch({ type: APP_LIFECYCLE.APP_RESUME }));
  await wait(10_000);
  expect(shown()).toBe('');
});
