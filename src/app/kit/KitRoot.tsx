import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AlertHost } from '../../components/AlertHost';
import { ScreenLayout } from '../../components/ScreenLayout';
import { Text } from '../../components/Text';
import { cls } from '../../components/theme/classes';
import { Toast } from '../../components/Toast/Toast';
import { navigatorRef } from '../../navigation/NavigationService';
import { followBackButton } from '../../platform/backButton';
import { store } from '../../state/store';
import { FailingPage, FailurePage } from './FailurePage';
import { FormPage } from './FormPage';
import { PagingPage, SelectionPage } from './SelectionPage';
import { AccountPage } from './AccountPage';
import { ButtonsPage } from './ButtonsPage';
import { CheckoutPage } from './CheckoutPage';
import { EmptyPage } from './EmptyPage';
import { OrdersPage } from './OrdersPage';
import { ReceiptPage } from './ReceiptPage';
import { followRoutes } from '../followRoutes';
import { toastKinds } from '../toastKinds';
import { BasePage } from './BasePage';
import { SheetsPage } from './SheetsPage';
import { IconsPage } from './IconsPage';
import { ToastsPage } from './ToastsPage';
import { WebPage } from './WebPage';

/** `/#kit/<name>` opens a page that shows parts of the kit. */
const PAGES: Record<string, () => ComponentType> = {
  start: () => StartPage,
  form: () => FormPage,
  selection: () => SelectionPage,
  paging: () => PagingPage,
  buttons: () => ButtonsPage,
  account: () => AccountPage,
  orders: () => OrdersPage,
  receipt: () => ReceiptPage,
  checkout: () => CheckoutPage,
  empty: () => EmptyPage,
  base: () => BasePage,
  sheets: () => SheetsPage,
  web: () => WebPage,
  icons: () => IconsPage,
  toasts: () => ToastsPage,
  failure: () => FailurePage,
  failing: () => FailingPage,
};
const Stack = createStackNavigator<Record<string, undefined>>();

export const KitRoot = () => (
  <SafeAreaProvider>
    <Provider store={store}>
      <NavigationContainer
        ref={navigatorRef}
        onReady={() => followBackButton(navigatorRef)}
        onStateChange={followRoutes}
        documentTitle={{ enabled: false }}
      >
        <Stack.Navigator
          initialRouteName={location.hash.split('/')[1] ?? 'start'}
          screenOptions={{ headerShown: false }}
          screenLayout={({ children }) => <ScreenLayout>{children}</ScreenLayout>}
        >
          {Object.entries(PAGES).map(([name, getComponent]) => (
            <Stack.Screen key={name} name={name} getComponent={getComponent} />
          ))}
        </Stack.Navigator>
        <Toast kinds={toastKinds} />
      </NavigationContainer>
      <AlertHost />
    </Provider>
  </SafeAreaProvider>
);

const StartPage = () => (
  <View style={cls('flx-i pa3 bg-WHITE')}>
    {Object.keys(PAGES).map((name) => (
      <Text key={name}>{`#kit/${name}`}</Text>
    ))}
  </View>
);
