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

/** A stack of its own, which lies in another one like a single screen. The registry's first screen opens first. */
export const stackOf = (registry: Partial<Registry<Routes>>, presentations?: Presentations) =>
  function InnerStack() {
    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
      >
        <Stack.Group screenOptions={fromRight}>
          {screensOf(registry, undefined, presentations)}
        </Stack.Group>
      </Stack.Navigator>
    );
  };
