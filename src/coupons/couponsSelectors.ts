import { createSelector } from 'reselect';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import type { RootState } from '../state/rootReducer';
import type { Basket } from './Basket';
import type { CouponRecord, Wallet } from './CouponRecord';

const NO_COUPON: Partial<CouponRecord> = Object.freeze({});
const NO_COUPONS: Wallet = {};

export const getCouponsWallet = (state: RootState) => state.coupons.wallet;
export const getCouponsOrderWallet = (state: RootState) => state.coupons.orderWallet;
export const getWallet = (basket: Basket) => (state: RootState) =>
  state.coupons.wallets[basket] ?? NO_COUPONS;

export const getCartBasket = (state: RootState) => state.coupons.cart;
export const getOrderBasket = (state: RootState) => state.coupons.order;
/** What the customer fills now. */
export const getBasket = (state: RootState) =>
  getIsCurrentContextOrder(state) ? getOrderBasket(state) : getCartBasket(state);

export const getIsClipping = (state: RootState) => state.coupons.pendingClips.length > 0;
export const getIsClipPending = (id: string) => (state: RootState) =>
  state.coupons.pendingClips.includes(id);

/** From the wallet of whatever the customer fills now. An unknown coupon is one and the same empty record. */
export const getCouponById =
  (id: string | undefined) =>
  (state: RootState): Partial<CouponRecord> => {
    const wallet = getIsCurrentContextOrder(state)
      ? getCouponsOrderWallet(state)
      : getCouponsWallet(state);
    return wallet[id ?? ''] ?? NO_COUPON;
  };

/** The coupon that a product names, until it expires: the product's line in the cart goes on naming it. */
export const getCurrentCoupon =
  (id: string | undefined) =>
  (state: RootState): Partial<CouponRecord> => {
    const coupon = getCouponById(id)(state);
    return coupon.expired_at && Date.parse(coupon.expired_at) <= Date.now() ? NO_COUPON : coupon;
  };

/** Tells a coupon from the empty record of an unknown one. */
export const isKnownCoupon = (coupon: Partial<CouponRecord>): coupon is CouponRecord =>
  coupon.coupon_id !== undefined;

/** Those whose products the cart holds, clipped or not. */
export const getCompletedCoupons = createSelector([getCouponsWallet], (wallet) =>
  Object.values(wallet).filter(({ completion_percent }) => completion_percent === 100),
);
export const getCompletedCouponsAnalytics = createSelector([getCompletedCoupons], (coupons) =>
  coupons.map(({ face_value, coupon_id, applied_product_quantity }) => ({
    face_value,
    coupon_id,
    applied_product_quantity,
  })),
);
/** Of those that will be taken off: the clipped ones. */
export const getEarliestCouponExpiry = createSelector([getCompletedCoupons], (coupons) => {
  const ends = coupons.flatMap(({ isClipped, expired_at }) =>
    isClipped && expired_at ? Date.parse(expired_at) : [],
  );
  return ends.length ? new Date(Math.min(...ends)) : null;
});
