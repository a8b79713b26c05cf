import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import './signOutAfterEach';
import { pass } from './time';
import { withProviders } from './withProviders';

const Stack = createStackNavigator();

/** Parts that lie on many screens, on one of their own with this route name. `screen` is that one from now on. */
export async function showScreen(content: ReactNode, name = 'Test') {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name={name}>{() => content}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    withProviders,
  );
  await pass(1);
}
