import { showToast } from '../components/Toast/toastActions';

export const showPreferredShopperToast = (shopper: object, onPress: () => void) =>
  showToast({
    type: 'PREFFERED_SHOPPER_TOAST',
    actionable: true,
    toastProps: { shopper },
    onPress,
  });
