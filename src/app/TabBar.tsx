import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { Icon, type IconName } from '../components/Icon';
import { Text } from '../components/Text';
import { cls } from '../components/theme/classes';
import { Touchable } from '../components/Touchable';
import { NavigationService } from '../navigation/NavigationService';
import type { TabRoutes } from '../navigation/routes';

interface TabButton {
  route: keyof TabRoutes;
  label: string;
  icon: IconName;
  currentIcon: IconName;
}
const BUTTONS: TabButton[] = [
  { route: 'Home', label: 'Home', icon: 'home', currentIcon: 'home_bold' },
  { route: 'Shop', label: 'Shop', icon: 'search', currentIcon: 'search_bold' },
  { route: 'Deals', label: 'Deals', icon: 'sale', currentIcon: 'sale' },
  { route: 'MyItemsScreen', label: 'My Items', icon: 'heart', currentIcon: 'heart_bold' },
  { route: 'Orders', label: 'Orders', icon: 'orders', currentIcon: 'orders_bold' },
];

export function TabBar({ state, insets }: BottomTabBarProps) {
  const current = state.routes[state.index]!.name;
  return (
    <View
      style={[cls('wp100 layer_2'), { zIndex: 1000, paddingBottom: Math.max(4, insets.bottom) }]}
    >
      <View role="tablist" style={cls('flx-row aic')}>
        {BUTTONS.map(({ route, label, icon, currentIcon }) => (
          <Touchable
            key={route}
            role="tab"
            aria-label={`${label} tab`}
            aria-selected={route === current}
            style={cls('aic pv2 flx-i')}
            onPress={() => NavigationService.navigate(route)}
          >
            <Icon
              name={route === current ? currentIcon : icon}
              size={isTablet ? 28 : 24}
              color={route === current ? 'TEAL' : 'GREY_4'}
            />
            <Text style={[cls('tc f_b3'), cls(route === current ? 'TEAL' : 'GREY_6')]}>
              {label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
}
