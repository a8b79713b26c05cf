import { showToast } from '../components/toast/toastActions';

export const showPromoProgressToast = (promotion: { promotion_params: { category_id: number } }) =>
  showToast({
    type: 'PROMO_PROGRESS',
    actionable: true,
    toastId: `promotion-${promotion.promotion_params.category_id}`,
    toastProps: { promotion },
  });
export const showOrderDiscountToast = (promotion: object) =>
  showToast({ type: 'ORDER_DISCOUNT_TOAST', toastProps: { promotion } });
