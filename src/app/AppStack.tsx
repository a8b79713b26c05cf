import { createStackNavigator } from '@react-navigation/stack';
import { useSetupBugsnag } from '../analytics/useSetupBugsnag';
import { ScreenLayout } from '../components/ScreenLayout';
import { ActionSheetTransition, ModalTransition } from '../components/transitions';
import type { CommonRoutes, RouteName, Routes } from '../navigation/routes';
import { fromRight, PRESENTATIONS } from './presentations';
import { COMMON_SCREENS, MODALS, type Registry, SHEETS } from './registries';
import { TabNavigator } from './TabNavigator';
import { useCustomerServices } from './useCustomerServices';

const Stack = createStackNavigator<Routes>();

/** The tabs, and above them every screen, sheet and modal that opens from anywhere. */
export function AppStack() {
  useCustomerServices();
  useSetupBugsnag();
  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
    >
      <Stack.Screen name="Tabs" getComponent={() => TabNavigator} />
      <Stack.Group screenOptions={fromRight}>{screensOf(COMMON_SCREENS)}</Stack.Group>
      <Stack.Group screenOptions={ActionSheetTransition}>{screensOf(SHEETS)}</Stack.Group>
      <Stack.Group screenOptions={ModalTransition}>{screensOf(MODALS)}</Stack.Group>
    </Stack.Navigator>
  );
}

const screensOf = (registry: Partial<Registry<Routes>>) =>
  Object.entries(registry).map(([name, getComponent]) => (
    <Stack.Screen
      key={name}
      name={name as RouteName}
      getComponent={getComponent}
      options={PRESENTATIONS[name as keyof CommonRoutes] as never}
    />
  ));
