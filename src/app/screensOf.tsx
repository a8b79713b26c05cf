import { createStackNavigator } from '@react-navigation/stack';
import type { CommonRoutes, RouteName, Routes } from '../navigation/routes';
import { PRESENTATIONS } from './presentations';
import type { Registry } from './registries';

export const Stack = createStackNavigator<Routes>();

/** The screens of a registry, for a stack. */
export const screensOf = (registry: Partial<Registry<Routes>>, initialParams?: object) =>
  Object.entries(registry).map(([name, getComponent]) => (
    <Stack.Screen
      key={name}
      name={name as RouteName}
      getComponent={getComponent}
      initialParams={initialParams as never}
      options={PRESENTATIONS[name as keyof CommonRoutes] as never}
    />
  ));
