import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '../components/buttons/TextButton';
import { ErrorBoundary } from '../components/screen/ErrorBoundary';
import { ScreenLayout } from '../components/screen/ScreenLayout';
import { cls } from '../components/theme/classes';
import { Foot } from '../components/toast/Foot';
import type { TabRoutes } from '../navigation/routes';
import { setContext } from '../shopping/contextActions';
import { store } from '../state/store';
import { TEXT } from '../text/TEXT';
import { TAB_SCREENS } from './registries';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<TabRoutes>();
/**
 * In a browser the bar comes before the screen for the Tab key, and is only drawn below it. After the screen it would
 * lie behind all the shelves of Home, and no Tab would lead from a chosen tab into its screen.
 */
const isBarFirst = Platform.OS === 'web';
const DRAWN_LAST = { order: 1, zIndex: 1 } as object;

export const TabNavigator = () => (
  <Tab.Navigator
    initialRouteName="Home"
    backBehavior="initialRoute"
    screenOptions={{ headerShown: false, tabBarPosition: isBarFirst ? 'top' : 'bottom' }}
    // Back from an order that was edited, products go to the cart again.
    screenListeners={{ focus: () => void store.dispatch(setContext()) }}
    screenLayout={({ children }) => (
      <AboveTabBar>
        <ScreenLayout>{children}</ScreenLayout>
      </AboveTabBar>
    )}
    tabBar={(props) => (
      <Foot style={isBarFirst && DRAWN_LAST}>
        <ErrorBoundary FallbackComponent={FailedTabBar}>
          <TabBar {...props} />
        </ErrorBoundary>
      </Foot>
    )}
  >
    {Object.entries(TAB_SCREENS).map(([name, getComponent]) => (
      <Tab.Screen key={name} name={name as keyof TabRoutes} getComponent={getComponent} />
    ))}
  </Tab.Navigator>
);

const FailedTabBar = ({ retry }: { retry: () => void }) => (
  <TextButton text={TEXT.TRY_AGAIN} style={cls('gutter jcc layer_0')} onPress={retry} />
);

/** The tab bar keeps clear of the system's own bar: what lies above it need not. */
const AboveTabBar = ({ children }: { children: ReactNode }) => (
  <SafeAreaInsetsContext value={{ ...useSafeAreaInsets(), bottom: 0 }}>
    {children}
  </SafeAreaInsetsContext>
);
