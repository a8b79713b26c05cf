import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { cls } from '../components/theme/classes';
import { navigatorRef } from '../navigation/NavigationService';
import { queryClient } from '../net/queryClient';
import { followBackButton } from '../platform/backButton';
import { KeyboardProvider } from '../platform/keyboard';
import { store } from '../state/store';
import { followRoutes } from './followRoutes';

/** What every screen stands on. `below` lies under all of them, on the lower edge. */
export const Providers = ({ children, below }: { children: ReactNode; below?: ReactNode }) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics}>
    <KeyboardProvider>
      <View style={cls('wp100 hp100 layer_0')}>
        <Provider store={store}>
          <QueryClientProvider client={queryClient}>
            <NavigationContainer
              ref={navigatorRef}
              onReady={() => followBackButton(navigatorRef)}
              onStateChange={followRoutes}
              documentTitle={{ enabled: false }}
            >
              {children}
            </NavigationContainer>
          </QueryClientProvider>
        </Provider>
        {below}
      </View>
    </KeyboardProvider>
  </SafeAreaProvider>
);
