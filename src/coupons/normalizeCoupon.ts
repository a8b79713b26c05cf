import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import type { CouponRecord, ServerCoupon } from './CouponRecord';

/** Adds what screens show. Whatever was worked out before is worked out anew. */
export function normalizeCoupon(coupon: ServerCoupon & Partial<CouponRecord>): CouponRecord {
  const needed = coupon.applied_product_quantity;
  const active = countActive(coupon);
  const missing = active ? needed - active : 0;
  const savings = (coupon.face_value / 100).toFixed(2);
  const isClipped = Boolean(coupon.clipped_at);
  const indicatorTitle =
    needed > 1 ? format(TEXT.BUY_X_GET_OFF_Y, needed, savings) : format(TEXT.SAVE_TEXT, savings);
  return {
    ...coupon,
    active,
    savings,
    isClipped,
    isCompleted: isClipped && coupon.completion_percent >= 100,
    showProgressBar: isClipped && needed > 3,
    indicatorTitle,
    cartIndicatorTitle:
      missing > 0 ? format(TEXT.CART_ADD_X_MORE, missing, savings) : indicatorTitle,
    seeMoreLinkText: needed > 1 ? TEXT.MIX_AND_MATCH : TEXT.SEE_ALL_ITEMS_LINK,
    expiresAt: coupon.expired_at ? format(TEXT.EXPIRES, shortDate(coupon.expired_at)) : '',
  };
}

/** Null says that the server did not count this time: the last count stands. */
const countActive = ({ qualified_product_ids_in_order: ids, active = 0 }: Partial<CouponRecord>) =>
  ids === null ? active : (ids?.length ?? 0);

/** "3/09/2025" */
function shortDate(instant: string) {
  const date = new Date(instant);
  const day = String(date.getDate()).padStart(2, '0');
  return `${date.getMonth() + 1}/${day}/${date.getFullYear()}`;
}

/** What the coupon's own page says: what it would bring, or that it does. */
export const getDetailTitle = (coupon: CouponRecord, atCheckout: boolean) =>
  coupon.isCompleted
    ? format(TEXT.APPLIED, coupon.savings, atCheckout ? TEXT.AT_CHECKOUT : TEXT.TO_YOUR_ORDER)
    : coupon.indicatorTitle;
