import { hideToast, showToast } from '../components/toast/toastActions';
import { MY_ITEMS_TAB_ROUTES, TAB_NAMES } from '../config/constants';
import { NavigationService } from '../navigation/NavigationService';
import { store } from '../state/store';

export function leaveToastForFavorites() {
  store.dispatch(hideToast());
  NavigationService.navigate(TAB_NAMES.MY_ITEMS_TAB, { initialTab: MY_ITEMS_TAB_ROUTES.FAVORITES });
}

export const showFavoritesUpdatedToast = (message: string, image: string | undefined) =>
  showToast({
    type: 'FAVORITES_UPDATED',
    actionable: true,
    toastId: message,
    toastProps: { message, image },
    onPress: leaveToastForFavorites,
  });

/** Takes it back, whether it shows or still waits. */
export const hideFavoritesUpdatedToast = (message: string) =>
  showToast({ type: 'FAVORITES_UPDATED', visible: false, toastId: message, toastProps: {} });
