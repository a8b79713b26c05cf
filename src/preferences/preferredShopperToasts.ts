import { showToast } from '../components/toast/toastActions';
import type { OrderRecord } from '../orders/OrderRecord';

export const showPreferredShopperToast = (shopper: OrderRecord['driver'], onPress: () => void) =>
  showToast({
    type: 'PREFFERED_SHOPPER_TOAST',
    actionable: true,
    toastProps: { shopper },
    onPress,
  });
