import type { ReactNode } from 'react';
import { Providers } from '../src/app/Providers';
import { Stack } from '../src/app/screensOf';

/** What hooks stand on that ask whether their screen is shown: `renderHook(useShopHere, inScreen)`. */
export const inScreen = {
  wrapper: ({ children }: { children: ReactNode }) => (
    <Providers>
      <Stack.Navigator>
        <Stack.Screen name="SearchScreen">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </Providers>
  ),
};
