import { showToast } from '../components/toast/toastActions';
import type { PromotionRecord } from '../products/PromotionRecord';

export const showPromoProgressToast = (promotion: PromotionRecord) =>
  showToast({
    type: 'PROMO_PROGRESS',
    actionable: true,
    toastId: `promotion-${promotion.promotion_params.category_id}`,
    toastProps: { promotion },
  });
export const showOrderDiscountToast = (promotion: PromotionRecord) =>
  showToast({ type: 'ORDER_DISCOUNT_TOAST', toastProps: { promotion } });
/** `credits` are dollars. Not `visible`, it takes the toast back. */
export const showCartQualifiesToast = (credits: number, visible = true) =>
  showToast({
    type: 'CART_QUALIFIES_FOR_PROMOTION',
    visible,
    toastId: 'cart-qualifies',
    toastProps: { credits },
  });
