import { hideToast, showToast, takeToastBack } from '../components/toast/toastActions';
import { MY_ITEMS_TAB_ROUTES, TAB_NAMES } from '../config/constants';
import { NavigationService } from '../navigation/NavigationService';
import { store } from '../state/store';

/** One for both messages: the toast stays until it is closed, so the newer must take the place of the older. */
const toastId = 'favorites';

export function leaveToastForFavorites() {
  store.dispatch(hideToast());
  NavigationService.navigate(TAB_NAMES.MY_ITEMS_TAB, { initialTab: MY_ITEMS_TAB_ROUTES.FAVORITES });
}

export const showFavoritesUpdatedToast = (message: string, image: string | undefined) =>
  showToast({
    type: 'FAVORITES_UPDATED',
    actionable: true,
    toastId,
    toastProps: { message, image },
    onPress: leaveToastForFavorites,
  });

export const hideFavoritesUpdatedToast = () => takeToastBack('FAVORITES_UPDATED', toastId);
