import type { RootRoutes } from '../navigation/routes';

interface Facts {
  isUpdateNeeded: boolean;
  isReady: boolean;
  accessToken: string | undefined;
  userId: number | undefined;
  addressId: number | null | undefined;
  storeId: number | null | undefined;
}

/** The one screen that the root navigator shows. */
export function chooseRoute(facts: Facts): keyof RootRoutes {
  const { isUpdateNeeded, isReady, accessToken, userId, addressId, storeId } = facts;
  if (isUpdateNeeded) return 'AppUpdate';
  if (!isReady) return 'AppLoading';
  return accessToken && userId && addressId && storeId ? 'App' : 'Auth';
}
