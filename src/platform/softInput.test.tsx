import {
  createNavigationContainerRef,
  type NavigationAction,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { AndroidSoftInputModes, KeyboardController } from 'react-native-keyboard-controller';
import { useAndroidSoftInputOnNavigation } from './softInput';

const Stack = createStackNavigator();
const Home = () => null;
function Search() {
  useAndroidSoftInputOnNavigation();
  return null;
}

test('the window pans from the first search screen to the last, and then shrinks again', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const modes = () => jest.mocked(KeyboardController.setInputMode).mock.calls.flat();
  const { SOFT_INPUT_ADJUST_PAN: pan, SOFT_INPUT_ADJUST_RESIZE: resize } = AndroidSoftInputModes;
  const navigator = createNavigationContainerRef();
  async function go(action: NavigationAction) {
    act(() => navigator.dispatch(action));
    await act(() => jest.advanceTimersByTimeAsync(0));
  }
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Home" component={Home} />
        <Stack.Screen name="Search" component={Search} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await go(StackActions.push('Search'));
  await go(StackActions.push('Search'));
  await go(StackActions.pop());
  expect(modes()).toEqual([pan]);
  await go(StackActions.pop());
  expect(modes()).toEqual([pan, resize]);
  await go(StackActions.push('Search'));
  await go(StackActions.replace('Home'));
  expect(modes()).toEqual([pan, resize, pan, resize]);
});
