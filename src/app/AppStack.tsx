import { useSetupBugsnag } from '../analytics/useSetupBugsnag';
import { ScreenLayout } from '../components/ScreenLayout';
import { ActionSheetTransition, fromRight, ModalTransition } from '../components/transitions';
import { COMMON_SCREENS, MODALS, SHEETS } from './registries';
import { screensOf, Stack } from './screensOf';
import { TabNavigator } from './TabNavigator';
import { useCustomerServices } from './useCustomerServices';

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
