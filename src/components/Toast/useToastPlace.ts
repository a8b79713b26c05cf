import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_NAMES } from '../../config/constants';
import { navigatorRef } from '../../navigation/NavigationService';
import { store } from '../../state/store';
import { hideToast } from './toastActions';
import { getToastState } from './toastSelectors';

type State = NavigationState | PartialState<NavigationState> | undefined;
const TAB_BAR = 56;
const CART_FOOTER = 64;
const NEW_FOR = 1000;

/** The names of the focused routes, from the root down. */
const focusedPath = (state: State): string[] => {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  return route ? [route.name, ...focusedPath(route.state)] : [];
};

/** What the focused screen has at its foot, and a toast must not cover. */
function footOfScreen() {
  const path = focusedPath(navigatorRef.isReady() ? navigatorRef.getRootState() : undefined);
  if (path.includes('Tabs') || path.at(-1) === SCREEN_NAMES.ADD_ORDER_TO_CART) return TAB_BAR;
  return path.at(-1) === SCREEN_NAMES.SHOPPING_CART ? CART_FOOTER : 0;
}

const followRoutes = (listener: () => void) => navigatorRef.addListener('state', listener);

/** How far above the bottom a toast lies. It goes with its screen, unless it is so new that the screen below should show it. */
export function useToastPlace(visible: boolean, isBar = false) {
  const insets = useSafeAreaInsets();
  const footNow = useSyncExternalStore(followRoutes, footOfScreen);
  const [foot, setFoot] = useState(footNow);
  if (visible && foot !== footNow) setFoot(footNow); // while it fades out it stays where it was

  useEffect(() => {
    let key = navigatorRef.getCurrentRoute()?.key;
    return followRoutes(() => {
      const route = navigatorRef.getCurrentRoute();
      if (route?.key === key) return;
      key = route?.key;
      const { visible: isShown, shownAt } = getToastState(store.getState());
      // Told also when there is no toast: workflows wait for it before they show theirs.
      if (!isShown || Date.now() - shownAt >= NEW_FOR) store.dispatch(hideToast());
    });
  }, []);
  return insets.bottom + (isBar ? TAB_BAR - 1 : foot + 16);
}
