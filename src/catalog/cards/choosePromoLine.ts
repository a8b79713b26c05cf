import { PROMOTION_EFFECT_TYPES } from '../../config/constants';
import type { CouponRecord } from '../../coupons/CouponRecord';
import type { PromotionThreshold } from '../../products/PromotionRecord';
import { TEXT } from '../../text/TEXT';

export interface Deals {
  promotionText?: string;
  isPromotionHidden: boolean;
  /** The effect of the running promotion, once the customer has spent enough for it. */
  earned?: PromotionThreshold['effect_type'];
  bogo?: boolean;
  coupon: Partial<CouponRecord>;
  quantity: number;
  isOnCartPage: boolean;
}

/** The one line about a product's deals, and whether it is its coupon's chip. An empty text says there is none. */
export function choosePromoLine(deals: Deals) {
  const { promotionText, bogo, coupon, quantity } = deals;
  const isCoupon =
    hasCoupon(deals) && !promotionText && !bogo && (!coupon.isCompleted || quantity > 0);
  return { text: chooseText(deals, isCoupon) ?? '', isCoupon };
}

const hasCoupon = ({ coupon }: Deals) => Object.keys(coupon).length > 0;

function chooseText(deals: Deals, isCoupon: boolean) {
  const { promotionText, isPromotionHidden, earned, bogo, coupon, isOnCartPage } = deals;
  if (earned === PROMOTION_EFFECT_TYPES.SUBTOTAL_DISCOUNT) return TEXT.CART_PROMO_SAVINGS_APPLIED;
  if (earned === PROMOTION_EFFECT_TYPES.CREDIT) return TEXT.CART_PROMO_CREDITS_APPLIED;
  if (bogo && (hasCoupon(deals) || promotionText) && !isPromotionHidden)
    return TEXT.MULTIPLE_PROMOTIONS;
  if (promotionText && !isPromotionHidden) return promotionText;
  if (bogo) return TEXT.BOGO;
  if (!isCoupon) return undefined;
  if (coupon.isCompleted) return TEXT.COUPON_APPLIED;
  return isOnCartPage ? coupon.cartIndicatorTitle : coupon.indicatorTitle;
}
