import { showToast } from '../components/toast/toastActions';
import type { Basket } from './Basket';
import type { CouponRecord } from './CouponRecord';

/** At zero percent it takes back what was shown for the coupon. */
export const couponProgressToast = (coupon: CouponRecord, basket: Basket) =>
  showToast({
    type: 'COUPON_PROGRESS_TOAST',
    visible: coupon.completion_percent !== 0,
    toastId: `coupon-${coupon.coupon_id}`,
    toastProps: { coupon, basket },
  });
export const couponNoLongerAppliedToast = () =>
  showToast({ type: 'COUPON_NO_LONGER_APPLIES', toastProps: {} });
