import { cleanup, render } from '@testing-library/react-native';
import { Providers } from '../src/app/Providers';
import { type Registry, screensOf, Stack } from '../src/app/screensOf';
import type { Routes } from '../src/navigation/routes';
import { queryClient } from '../src/net/queryClient';
import { wait } from './time';

/** A stack of a few routes, for parts that open one another. The first one is shown, with `params`. */
export async function showScreens(screens: Partial<Registry<Routes>>, params?: object) {
  render(
    <Providers>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        {screensOf(screens, params)}
      </Stack.Navigator>
    </Providers>,
  );
  await wait(100);
}

afterEach(() => {
  cleanup();
  queryClient.clear();
});
