import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '../src/net/queryClient';
import { store } from '../src/state/store';

/** What hooks stand on: `renderHook(useAddresses, withProviders)`. */
export const withProviders = {
  wrapper: ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
    </Provider>
  ),
};
