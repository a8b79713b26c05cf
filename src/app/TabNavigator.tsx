import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { TabRoutes } from '../navigation/routes';
import { TAB_SCREENS } from './registries';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator<TabRoutes>();

export const TabNavigator = () => (
  <Tab.Navigator
    initialRouteName="Home"
    screenOptions={{ headerShown: false }}
    tabBar={(props) => <TabBar {...props} />}
  >
    {Object.entries(TAB_SCREENS).map(([name, getComponent]) => (
      <Tab.Screen key={name} name={name as keyof TabRoutes} getComponent={getComponent} />
    ))}
  </Tab.Navigator>
);
