import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { USER } from '../state/actionTypes';
import { store } from '../state/store';
import { navigatorRef, NavigationService, pushAndWait } from './NavigationService';
import type { Routes } from './routes';
import { usePreviousRouteName } from './usePreviousRouteName';

const Stack = createStackNavigator<Routes>();
const Tab = createBottomTabNavigator<Routes>();

function Page() {
  const { name, params = {} } = useRoute();
  return <Text>{`${name} after ${usePreviousRouteName()} ${JSON.stringify(params)}`}</Text>;
}
const Deals = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Deals" component={Page} />
    <Stack.Screen name="DealsCategoryScreen" component={Page} />
  </Stack.Navigator>
);
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name="Home" component={Page} />
    <Tab.Screen name="Deals" component={Deals} />
  </Tab.Navigator>
);
const Account = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Account" component={Page} />
    <Stack.Screen name="Credits" component={Page} />
  </Stack.Navigator>
);
function open() {
  render(
    <NavigationContainer ref={navigatorRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="Tabs" component={Tabs} />
        <Stack.Screen name="Order" component={Page} />
        <Stack.Screen name="Cart" component={Page} />
        <Stack.Screen name="Account" component={Account} />
        <Stack.Screen name="LearnMoreModal" component={Page} />
        <Stack.Screen name="RegistrationActionSheetOrModal" component={Page} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
const go = (move: () => void) => act(async () => move());
/** The open routes from the root inwards, the covered ones too. */
const path = () => {
  const names: string[] = [];
  for (let state = navigatorRef.getRootState(); state;) {
    names.push(state.routes.map(({ name }) => name).join(' '));
    state = state.routes[state.index]!.state as typeof state;
  }
  return names.join(' / ');
};

test('nothing happens before there is a screen, and nobody waits for it', async () => {
  NavigationService.navigate('Order', { orderId: 1 });
  NavigationService.pop();
  expect(NavigationService.state()).toEqual({});
  expect(await pushAndWait('LearnMoreModal')).toBeUndefined();
});

test('going to a route that is open goes back to it, pushing opens it once more', async () => {
  open();
  await go(() => NavigationService.navigate('Order', { orderId: 1 }));
  await go(() => NavigationService.navigate('Cart'));
  expect(screen.getByText('Cart after Order {}')).toBeTruthy();
  await go(() => NavigationService.navigate('Order', { orderId: 2 }));
  expect(path()).toBe('Tabs Order');
  expect(screen.getByText('Order after Tabs {"orderId":2}')).toBeTruthy();
  await go(() => NavigationService.push('Order', { orderId: 1 }));
  expect(path()).toBe('Tabs Order Order');
});

test('a screen inside a stack is reached from that stack, too, whose first screen has the same name', async () => {
  open();
  await go(() => NavigationService.push('Account'));
  await go(() => NavigationService.navigate('Account', { screen: 'Credits', initial: false }));
  expect(path()).toBe('Tabs Account / Account Credits');
  await go(() => NavigationService.navigate('Account'));
  expect(path()).toBe('Tabs Account / Account');
  await go(() => NavigationService.push('Account', { screen: 'Credits' }));
  expect(path()).toBe('Tabs Account Account / Credits');
});

test('a tab, and a screen inside it, are reached from any screen above the tabs', async () => {
  open();
  await go(() => NavigationService.push('Order', { orderId: 1 }));
  await go(() => NavigationService.navigate('Deals', { screen: 'DealsCategoryScreen' }));
  expect(path()).toBe('Tabs / Home Deals / Deals DealsCategoryScreen');
  await go(() => NavigationService.push('Order', { orderId: 1 }));
  await go(() => NavigationService.navigate('Deals', { screen: 'Deals' }));
  expect(path()).toBe('Tabs / Home Deals / Deals');
});

test('a waiting caller gets the first answer, or nothing once the screen has gone in silence', async () => {
  open();
  const ask = async () => {
    let answer: unknown = 'waiting';
    await go(() => void pushAndWait('LearnMoreModal').then((given) => (answer = given)));
    const { resolve } = navigatorRef.getCurrentRoute()!.params as { resolve: (a: unknown) => void };
    return { resolve, answer: () => answer };
  };
  const answered = await ask();
  answered.resolve(true);
  await go(() => NavigationService.pop());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(answered.answer()).toBe(true);

  const silent = await ask();
  await go(() => NavigationService.setParams({ more: 1 }));
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(silent.answer()).toBe('waiting');
  await go(() => NavigationService.pop());
  await act(() => jest.advanceTimersByTimeAsync(100));
  expect(silent.answer()).toBeUndefined();
});

test('a guest is asked to register before a gated screen', async () => {
  open();
  await go(() => NavigationService.gatedPush('Cart', { screen: 'Checkout' }));
  expect(path()).toBe('Tabs Cart');
  await go(() => NavigationService.pop());

  store.dispatch({
    type: USER.ADD_ANONYMOUS_USER_SECRET,
    payload: { user: { secret: 's' } },
  });
  await go(() => NavigationService.gatedNavigate('Cart', { screen: 'Checkout' }));
  expect(path()).toBe('Tabs RegistrationActionSheetOrModal');
  expect(navigatorRef.getCurrentRoute()!.params).toEqual({
    nextScreen: 'Cart',
    otherParams: { screen: 'Checkout' },
  });
});
