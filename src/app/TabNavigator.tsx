import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { ScreenLayout } from '../components/ScreenLayout';
import type { TabRoutes } from '../navigation/routes';
import { setContext } from '../orders/contextActions';
import { store } from '../state/store';
import { TAB_SCREENS } from './registries';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<TabRoutes>();

export const TabNavigator = () => (
  <Tab.Navigator
    initialRouteName="Home"
    screenOptions={{ headerShown: false }}
    // Back from an order that was edited, products go to the cart again.
    screenListeners={{ focus: () => void store.dispatch(setContext()) }}
    screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
    tabBar={(props) => <TabBar {...props} />}
  >
    {Object.entries(TAB_SCREENS).map(([name, getComponent]) => (
      <Tab.Screen key={name} name={name as keyof TabRoutes} getComponent={getComponent} />
    ))}
  </Tab.Navigator>
);
