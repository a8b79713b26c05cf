import { showToast } from '../components/toast/toastActions';

export const showPreferredShopperToast = (shopper: object, onPress: () => void) =>
  showToast({
    type: 'PREFFERED_SHOPPER_TOAST',
    actionable: true,
    toastProps: { shopper },
    onPress,
  });
