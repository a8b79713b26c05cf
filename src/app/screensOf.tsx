import { useRoute } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { ScreenLayout } from '../components/screen/ScreenLayout';
import { fromRight } from '../components/screen/transitions';
import type { RouteName, Routes } from '../navigation/routes';
import { PRESENTATIONS, type Presentations } from './presentations';

/** What gives each route its screen, when it first opens. */
export type Registry<Routes> = Record<keyof Routes, () => ComponentType>;

export const Stack = createStackNavigator<Routes>();

/** The screens of a registry, for a stack. */
export const screensOf = (
  registry: Partial<Registry<Routes>>,
  initialParams?: object,
  presentations = PRESENTATIONS,
) =>
  Object.entries(registry).map(([name, getComponent]) => (
    <Stack.Screen
      key={name}
      name={name as RouteName}
      getComponent={getComponent}
      initialParams={initialParams as never}
      options={presentations[name as RouteName] as never}
    />
  ));

/**
 * A stack of its own, which lies in another one like a single screen. The registry's first screen opens first.
 * With `handsOnParams` each of its screens begins with the parameters that the stack itself was given.
 */
export const stackOf = (
  registry: Partial<Registry<Routes>>,
  presentations?: Presentations,
  { handsOnParams = false } = {},
) =>
  function InnerStack() {
    const { params = {} } = useRoute();
    // With `screen` they are meant for that one alone.
    const shared = handsOnParams && !('screen' in params) ? params : undefined;
    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
      >
        <Stack.Group screenOptions={fromRight}>
          {screensOf(registry, shared, presentations)}
        </Stack.Group>
      </Stack.Navigator>
    );
  };
