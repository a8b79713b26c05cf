import { showToast } from '../components/toast/toastActions';

export const showFavoritesUpdatedToast = (message: string, image: string | undefined) =>
  showToast({
    type: 'FAVORITES_UPDATED',
    actionable: true,
    toastId: message,
    toastProps: { message, image },
  });
