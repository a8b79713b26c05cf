import type { IconName } from '../components/icons/Icon';
import type { Color } from '../components/theme/colors';
import type { Basket } from '../coupons/Basket';
import type { CouponRecord } from '../coupons/CouponRecord';
import type { PassPackRecord } from '../membership/PassPackRecord';
import type { OrderRecord } from '../orders/OrderRecord';
import type { PromotionRecord } from '../products/PromotionRecord';

interface WithText {
  text: string;
}
/** What the component of each kind of toast is given. `app/toastKinds.ts` names the components. */
export interface ToastProps {
  ADD_ITEM_TO_CART_TOAST: WithText & {
    icon: { name: IconName; color: Color; backgroundColor?: Color };
  };
  CANNOT_OPEN_CUSTOM_PRODUCT: WithText;
  CART_QUALIFIES_FOR_PROMOTION: { credits: number };
  CART_STEPS_LOST: { names: string[] };
  CHANGE_STORE_TO_ADD_ITEM: WithText;
  CHANGE_STORE_TO_OPEN_INFO: WithText;
  COUPON_NO_LONGER_APPLIES: object;
  COUPON_PROGRESS_TOAST: { coupon: CouponRecord; basket: Basket };
  FAVORITES_UPDATED: { message: string; image?: string };
  MISSING_VARIATION_TOAST: WithText;
  ORDER_DISCOUNT_TOAST: { promotion: PromotionRecord };
  PPO_PACK_PURCHASE: { purchasedDeliveryPass: PassPackRecord };
  PPO_UPGRADE_TOAST: {
    isPpoUpgradeTest: true;
    isPPOMembershipUpgradeNewUser: boolean;
    isPPOMembershipUpgradeReturningUser: boolean;
  };
  PREFFERED_SHOPPER_TOAST: { shopper: OrderRecord['driver'] };
  PRODUCT_FEEDBACK_TOAST: { feedback: string };
  PRODUCT_NO_LONGER_SOLD: WithText;
  PROMO_PROGRESS: { promotion: PromotionRecord };
}
