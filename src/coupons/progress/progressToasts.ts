/*
 * Compares the wallet before a recalculation with the coupons of the answer and returns the
 * toasts, leaving it to the caller to put them. The route selects the comparison: a single toast
 * for lost completion on the cart and order screens, one per changed coupon on the mix-and-match
 * screen, none elsewhere.
 */
import { SCREEN_NAMES } from '../../config/constants';
import type { Basket } from '../Basket';
import type { ServerCoupon, Wallet } from '../CouponRecord';
import { couponNoLongerAppliedToast, couponProgressToast } from '../couponsToasts';
import { normalizeCoupon } from '../normalizeCoupon';

/** What the customer is told on this route of the way from `previous` to the `clipped` coupons of an answer. */
export function progressToasts(
  previous: Wallet,
  clipped: ServerCoupon[],
  { route, basket }: { route?: string; basket: Basket },
) {
  // With no earlier coupons there is nothing to compare; otherwise a first answer would report
  // each started coupon as changed.
  if (Object.keys(previous).length === 0) return [];
  switch (route) {
    case SCREEN_NAMES.SHOPPING_CART:
    case SCREEN_NAMES.ORDER:
      return getIsAnyUnsatisfied(previous, clipped) ? [couponNoLongerAppliedToast()] : [];
    case SCREEN_NAMES.MIX_AND_MATCH:
      return getCompletionDiff(previous, clipped).map((coupon) =>
        couponProgressToast(coupon, basket),
      );
    default:
      return [];
  }
}

/**
 * A fall from 100 to 60 counts, one from 60 to 40 does not.
 */
const getIsAnyUnsatisfied = (previous: Wallet, coupons: ServerCoupon[]) =>
  coupons.some(
    ({ coupon_id, completion_percent }) =>
      previous[coupon_id]?.completion_percent === 100 && completion_percent !== 100,
  );

/**
 * A change from 50 to 100 is reported, and so is 100 to 50, but not a fall to 0. A coupon that
 * `previous` lacks counts as changed unless it is at 0. `hasAnimated` is carried over from the
 * earlier record.
 */
const getCompletionDiff = (previous: Wallet, coupons: ServerCoupon[]) =>
  coupons
    .filter(
      ({ coupon_id, completion_percent }) =>
        completion_percent !== 0 && completion_percent !== previous[coupon_id]?.completion_percent,
    )
    .map((coupon) =>
      normalizeCoupon({ ...coupon, hasAnimated: previous[coupon.coupon_id]?.hasAnimated }),
    );
