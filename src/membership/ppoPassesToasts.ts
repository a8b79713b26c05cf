import { showToast } from '../components/toast/toastActions';
import type { PassPackRecord } from './PassPackRecord';

export const deliveryPassPurchaseToast = (purchasedDeliveryPass: PassPackRecord) =>
  showToast({ type: 'PPO_PACK_PURCHASE', toastProps: { purchasedDeliveryPass } });

export const ppoUpgradeToast = (isNewUser: boolean, isReturningUser: boolean) =>
  showToast({
    type: 'PPO_UPGRADE_TOAST',
    actionable: true,
    toastDisplayTime: 0, // it leaves its place to any other
    toastProps: {
      isPpoUpgradeTest: true,
      isPPOMembershipUpgradeNewUser: isNewUser,
      isPPOMembershipUpgradeReturningUser: isReturningUser,
    },
  });
