import { showToast } from '../components/Toast/toastActions';

export const showFavoritesUpdatedToast = (message: string, image: string | undefined) =>
  showToast({
    type: 'FAVORITES_UPDATED',
    actionable: true,
    toastId: message,
    toastProps: { message, image },
  });
