import { useSetupBugsnag } from '../analytics/useSetupBugsnag';
import { ScreenLayout } from '../components/screen/ScreenLayout';
import {
  ActionSheetTransition,
  fromRight,
  ModalTransition,
} from '../components/screen/transitions';
import { CommonStack, ModalStack, ActionSheetStack } from './registries';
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
      <Stack.Group screenOptions={fromRight}>{screensOf(CommonStack)}</Stack.Group>
      <Stack.Group screenOptions={ActionSheetTransition}>{screensOf(ActionSheetStack)}</Stack.Group>
      <Stack.Group screenOptions={ModalTransition}>{screensOf(ModalStack)}</Stack.Group>
    </Stack.Navigator>
  );
}
