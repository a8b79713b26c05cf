import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { type RouteProp, useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { setFocus } from '../../components/accessibility/setFocus';
import { HeaderTitle } from '../../components/page-header/HeaderTitle';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PagingTabs } from '../../components/paging-tabs/PagingTabs';
import { TabContextProvider } from '../../components/paging-tabs/TabContext';
import { useAndroidBackHandler } from '../../components/screen/useAndroidBackHandler';
import { MY_ITEMS_TAB_ROUTES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { TabRoutes } from '../../navigation/routes';
import { Platform } from '../../platform/Platform';
import { useAndroidSoftInputOnNavigation } from '../../platform/softInput';
import { TEXT } from '../../text/TEXT';
import { BuyAgain } from '../buy-again/BuyAgain';
import { Favorites } from '../favorites/Favorites';
import { PreviousSpecialRequests } from '../special-requests/PreviousSpecialRequests';
import { TabHeaders } from './TabHeaders';

/** In the order of the pages. */
const TITLES: (string | undefined)[] = Object.values(MY_ITEMS_TAB_ROUTES);

/** What the customer has bought, asked for and kept as favourites, a page each. */
export function MyItemsScreen() {
  const navigation = useNavigation<BottomTabNavigationProp<TabRoutes, 'MyItemsScreen'>>();
  const route = useRoute<RouteProp<TabRoutes, 'MyItemsScreen'>>();
  useComponentTrace('MyItems');
  useAndroidSoftInputOnNavigation();
  useAndroidBackHandler(() => NavigationService.navigate('Home'));
  const title = useRef<View>(null);
  const initialTab = route.params?.initialTab;

  const isFocused = useIsFocused();
  const leave = useEffectEvent(() => initialTab && navigation.setParams({ initialTab: undefined }));
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
  useEffect(() => {
    // A browser begins at the title by itself, and comes back to the control that was pressed.
    if (isFocused && Platform.OS !== 'web') setFocus(title);
  }, [isFocused]);

  return (
    <Page isWide testID="my-items">
      <TabContextProvider initialTab={Math.max(0, TITLES.indexOf(initialTab))}>
        <PageHeader>
          <HeaderTitle ref={title}>{TEXT.MY_ITEMS_TITLE}</HeaderTitle>
          <HeaderRightCartButton />
          <TabHeaders params={route.params} />
        </PageHeader>
        <PagingTabs>
          <BuyAgain />
          <PreviousSpecialRequests />
          <Favorites />
        </PagingTabs>
      </TabContextProvider>
    </Page>
  );
}
