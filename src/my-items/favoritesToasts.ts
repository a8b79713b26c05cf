import { showToast } from '../components/toast/toastActions';

export const showFavoritesUpdatedToast = (message: string, image: string | undefined) =>
  showToast({
    type: 'FAVORITES_UPDATED',
    actionable: true,
    toastId: message,
    toastProps: { message, image },
  });

/** Takes it back, whether it shows or still waits. */
export const hideFavoritesUpdatedToast = (message: string) =>
  showToast({ type: 'FAVORITES_UPDATED', visible: false, toastId: message, toastProps: {} });
