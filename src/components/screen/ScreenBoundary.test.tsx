import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService, navigatorRef } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { Text } from '../text/Text';
import { ScreenBoundary } from './ScreenBoundary';

const Stack = createStackNavigator();
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

let isBroken: boolean;
function Home() {
  if (isBroken) throw new Error('broken');
  return <Text>Shelves</Text>;
}

async function leaveAndReturn() {
  act(() => NavigationService.push('Account'));
  await settle();
  act(() => NavigationService.pop());
}

test.each([
  ['presses its button', async () => fireEvent.press(screen.getByText('Try again'))],
  ['returns to it', leaveAndReturn],
])('a first screen that has failed is tried again for who %s', async (_, tryAgain) => {
  jest.spyOn(console, 'error').mockImplementation(NOOP);
  isBroken = true;
  render(
    <NavigationContainer ref={navigatorRef}>
      <Stack.Navigator
        screenOptions={{ headerShown: false, animation: 'none' }}
        screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
      >
        <Stack.Screen name="Start" component={Home} />
        <Stack.Screen name="Account" component={Text} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  isBroken = false;
  await settle();
  expect(screen.getByText(TEXT.SSO_ERROR_BODY)).toBeOnTheScreen();
  await tryAgain();
  await settle();
  expect(screen.getByText('Shelves')).toBeOnTheScreen();
});
