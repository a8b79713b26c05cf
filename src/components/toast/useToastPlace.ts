import type { NavigationState, PartialState } from '@react-navigation/native';
import { useState, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_NAMES } from '../../config/constants';
import { navigatorRef } from '../../navigation/NavigationService';

type State = NavigationState | PartialState<NavigationState> | undefined;
const TAB_BAR = 56;
const FOOTER = 64;
/** Passes are bought in checkout, and their toast would lie on "Place order". */
const WITH_FOOTER: unknown[] = [SCREEN_NAMES.SHOPPING_CART, 'Checkout'];

/** The names of the focused routes, from the root down. */
const focusedPath = (state: State): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...focusedPath(route.state)] : [];
};

/** What the focused screen has at its foot, and a toast must not cover. */
function footOfScreen() {
  const path = focusedPath(navigatorRef.isReady() ? navigatorRef.getRootState() : undefined);
  if (path.includes('Tabs') || path.at(-1) === SCREEN_NAMES.ADD_ORDER_TO_CART) return TAB_BAR;
  return WITH_FOOTER.includes(path.at(-1)) ? FOOTER : 0;
}

const followRoutes = (listener: () => void) => navigatorRef.addListener('state', listener);

/** How far above the bottom a toast lies. */
export function useToastPlace(visible: boolean, isBar = false) {
  const insets = useSafeAreaInsets();
  const footNow = useSyncExternalStore(followRoutes, footOfScreen);
  const [foot, setFoot] = useState(footNow);
  if (visible && foot !== footNow) setFoot(footNow); // while it fades out it stays where it was
  return insets.bottom + (isBar ? TAB_BAR - 1 : foot + 16);
}
