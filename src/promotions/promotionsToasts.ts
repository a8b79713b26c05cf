/*
 * Builds the actions that show promotion toasts, and the one that takes the cart's credit toast
 * back.
 */
import { showToast, takeToastBack } from '../components/toast/toastActions';
import type { PromotionRecord } from '../products/PromotionRecord';

/**
 * The id comes from the category, so toasts about different categories stay distinct.
 */
export const showPromoProgressToast = (promotion: PromotionRecord) =>
  showToast({
    type: 'PROMO_PROGRESS',
    actionable: true,
    toastId: `promotion-${promotion.promotion_params.category_id}`,
    toastProps: { promotion },
  });
export const showOrderDiscountToast = (promotion: PromotionRecord) =>
  showToast({ type: 'ORDER_DISCOUNT_TOAST', toastProps: { promotion } });

/**
 * Showing and taking back share this type and id; if they differed, the toast would not be found.
 */
const CART_QUALIFIES = { type: 'CART_QUALIFIES_FOR_PROMOTION', toastId: 'cart-qualifies' } as const;
/** `credits` are dollars. */
export const showCartQualifiesToast = (credits: number) =>
  showToast({ ...CART_QUALIFIES, toastProps: { credits } });
export const hideCartQualifiesToast = () =>
  takeToastBack(CART_QUALIFIES.type, CART_QUALIFIES.toastId);
