import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { APP_TAB_NAVIGATION } from '../analytics/vocabulary';
import { Touchable } from '../components/buttons/Touchable';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { IconWithIndicator } from '../components/icons/IconWithIndicator';
import { useIsWide } from '../components/layout/useIsWide';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import type { Color } from '../components/theme/colors';
import { NavigationService } from '../navigation/NavigationService';
import type { TabRoutes } from '../navigation/routes';
import { TestModeService } from '../net/TestModeService';
import { getUpcomingOrders } from '../orders/ordersSelectors';
import { updateTabIndicatorIfNeeded } from '../promotions/promotionsActions';
import { getShowTabIndicator } from '../promotions/promotionsSelectors';
import { store } from '../state/store';

interface Look {
  color: Color;
  size: number;
  isCurrent: boolean;
}
interface TabItem {
  route: keyof TabRoutes;
  label: string;
  icon: (look: Look) => ReactNode;
  open: (isCurrent: boolean) => void;
}

const plain = (name: keyof typeof ICONS, current: keyof typeof ICONS) =>
  function TabIcon({ isCurrent, ...look }: Look) {
    return <Icon {...look} name={ICONS[isCurrent ? current : name]} />;
  };
const DealsButton = ({ color, size }: Look) => (
  <IconWithIndicator
    color={color}
    size={size}
    name={ICONS.SALE}
    showIndicator={useSelector(getShowTabIndicator)}
    indicatorStyle={cls('bg-ORANGE_6')}
  />
);
const OrdersButton = ({ isCurrent, ...look }: Look) => (
  <IconWithIndicator
    {...look}
    name={isCurrent ? ICONS.ORDERS_BOLD : ICONS.ORDERS}
    showIndicator={useSelector(getUpcomingOrders).length > 0}
    indicatorStyle={cls('bg-ORANGE_6')}
  />
);

const TABS: TabItem[] = [
  {
    route: 'Home',
    label: 'Home',
    icon: plain('HOME', 'HOME_BOLD'),
    open: () => NavigationService.navigate('Home'),
  },
  {
    route: 'Shop',
    label: 'Shop',
    icon: plain('SEARCH', 'SEARCH_BOLD'),
    open: (isCurrent) => NavigationService.navigate(isCurrent ? 'CategorySubnavScreen' : 'Shop'),
  },
  {
    route: 'Deals',
    label: 'Deals',
    icon: DealsButton,
    open: () => {
      store.dispatch(updateTabIndicatorIfNeeded());
      NavigationService.navigate('Deals', { screen: 'Deals' });
    },
  },
  {
    route: 'MyItemsScreen',
    label: 'My Items',
    icon: plain('HEART', 'HEART_BOLD'),
    open: () => NavigationService.navigate('MyItemsScreen'),
  },
  {
    route: 'Orders',
    label: 'Orders',
    icon: OrdersButton,
    open: () => NavigationService.navigate('Orders'),
  },
];

const QUIET_MS = 1000;

export function TabBar({ state, descriptors, insets, navigation }: BottomTabBarProps) {
  const [isTestMode] = TestModeService.useTestModeToggle();
  /** Drops the second tap of a double tap. A guard for each tab would drop the way back to it, too. */
  const last = useRef<{ tab?: TabItem; time: number }>({ time: 0 });
  const current = state.routes[state.index]!;
  const { tabBarStyle } = descriptors[current.key]!.options;
  if ((StyleSheet.flatten(tabBarStyle) as { display?: string })?.display === 'none') return null;

  const press = (tab: TabItem) => {
    const isSecond = tab === last.current.tab && Date.now() - last.current.time < QUIET_MS;
    last.current = { tab, time: Date.now() };
    if (isSecond) return;
    AnalyticsService.track(APP_TAB_NAVIGATION.TAB_CLICKED, {
      deeper_link: tab.label,
      display_location: 'bottom',
      navigation_name: tab.label.toLowerCase(),
      screen_name: current.name,
    });
    tab.open(tab.route === current.name);
    const target = state.routes.find(({ name }) => name === tab.route)!.key;
    navigation.emit({ type: 'tabPress', target, canPreventDefault: true });
  };
  // In test mode its own bar lies below, on the edge of the screen.
  const paddingBottom = isTestMode ? 4 : Math.max(4, insets.bottom);
  return (
    <View role="navigation" style={[cls('wp100 layer_2'), { zIndex: 1000, paddingBottom }]}>
      <View role="tablist" style={[cls('flx-row aic'), isTablet && cls('mv1')]}>
        {TABS.map((tab, index) => (
          <TabButton
            key={tab.route}
            tab={tab}
            place={index + 1}
            isCurrent={tab.route === current.name}
            onPress={() => press(tab)}
          />
        ))}
      </View>
    </View>
  );
}

function TabButton({
  tab: { label, icon: TabIcon },
  place,
  isCurrent,
  onPress,
}: {
  tab: TabItem;
  /** From 1. */
  place: number;
  isCurrent: boolean;
  onPress: () => void;
}) {
  const isWide = useIsWide();
  const font = isWide ? (isCurrent ? 'f_c1' : 'f_b1') : isCurrent ? 'f_c3' : 'f_b3';
  const gaps = place === 1 ? 'pr1' : place === TABS.length ? 'pl1' : 'ph1';
  return (
    <Touchable
      role="tab"
      selected={isCurrent}
      aria-label={`${label} tab`}
      accessibilityHint={`${place} of ${TABS.length}`}
      onPress={onPress}
      style={[cls('aic pv2 flx-i'), isWide ? cls('flx-row jcc') : cls(gaps)]}
    >
      <TabIcon
        isCurrent={isCurrent}
        color={isCurrent ? 'TEAL' : 'GREY_4'}
        size={isWide ? 28 : 24}
      />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        style={[
          isWide ? cls('min-w5 ml2 mt1') : [cls('min-w5 tc'), { marginTop: 2 }],
          cls(font),
          cls(isCurrent ? 'TEAL' : 'GREY_6'),
        ]}
      >
        {label}
      </Text>
    </Touchable>
  );
}
