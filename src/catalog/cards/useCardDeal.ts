/*
 * Joins a product's promotion, its `bogo` flag and a coupon into one promo line for a card, and
 * returns that line together with the coupon it was built from.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { CouponRecord } from '../../coupons/CouponRecord';
import { getCurrentCoupon } from '../../coupons/couponsSelectors';
import type { ProductRecord } from '../../products/ProductRecord';
import { useProductPromoIndicator } from './ProductPromoIndicator';

/** A card's line about a deal, and its coupon: the wallet's, unless one is given. */
export function useCardDeal(
  product: ProductRecord,
  style: StyleProp<ViewStyle>,
  givenCoupon?: Partial<CouponRecord>,
) {
  const walletCoupon = useSelector(getCurrentCoupon(product.coupon_id));
  // Only null or undefined falls back to the wallet: an empty object that is given still wins.
  const coupon = givenCoupon ?? walletCoupon;
  const { promotion, bogo } = product;
  const line = useProductPromoIndicator({
    promotion,
    bogo,
    coupon,
    product,
    isOnCard: true,
    style,
  });
  return { ...line, coupon };
}
