import { COUPONS } from '../state/actionTypes';
import type { CouponRecord, CouponsProgress, ServerCoupon } from './CouponRecord';

/** The open order has a wallet of its own. */
interface WalletChoice {
  isOrderContext?: boolean;
}
/** A part of a shelf: the coupons of its products. */
export interface ShelfWithCoupons {
  metadata?: { coupons?: (ServerCoupon | null)[] } | null;
}

export type CouponsAction =
  | { type: typeof COUPONS.CLIP_COUPON_REQUEST; payload: { coupon_id: string } }
  | {
      type: typeof COUPONS.COUPON_CLIP_SUCCESS;
      payload: { coupon_id: string; clipped_coupons?: ServerCoupon[] } & WalletChoice;
    }
  | { type: typeof COUPONS.COUPON_CLIP_FAILURE; payload: { coupon_id: string; error: unknown } }
  | {
      type: typeof COUPONS.COUPONS_PROGRESS_SUCCESS;
      payload: CouponsProgress & WalletChoice;
    }
  | { type: typeof COUPONS.COUPONS_PROGRESS_FAILURE; payload: unknown }
  | { type: typeof COUPONS.COUPON_HAS_ANIMATED; payload: { coupon_id: string } & WalletChoice }
  | { type: typeof COUPONS.ADD_COUPONS_TO_STORE; payload: { coupons: ServerCoupon[] } }
  | {
      type: typeof COUPONS.ADD_COUPONS_TO_STORE_WITH_CONTEXT;
      payload: { coupons: ServerCoupon[] } & WalletChoice;
    }
  | {
      type: typeof COUPONS.ADD_SHELVES_COUPONS_TO_STORE;
      payload: { shelves: ShelfWithCoupons[] } & WalletChoice;
    };

export const clipCouponAction = ({
  coupon_id,
}: Pick<CouponRecord, 'coupon_id'>): CouponsAction => ({
  type: COUPONS.CLIP_COUPON_REQUEST,
  payload: { coupon_id },
});
export const setCouponHasAnimated = (
  { coupon_id }: Pick<CouponRecord, 'coupon_id'>,
  isOrderContext: boolean,
): CouponsAction => ({
  type: COUPONS.COUPON_HAS_ANIMATED,
  payload: { coupon_id, isOrderContext },
});
/** Into the wallet of whatever the customer fills now. */
export const putCouponsInGlobalState = ({
  coupons,
}: {
  coupons: ServerCoupon[];
}): CouponsAction => ({
  type: COUPONS.ADD_COUPONS_TO_STORE,
  payload: { coupons },
});
export const putShelvesCouponsInGlobalState = ({
  shelves,
  isOrderContext = false,
}: { shelves: ShelfWithCoupons[] } & WalletChoice): CouponsAction => ({
  type: COUPONS.ADD_SHELVES_COUPONS_TO_STORE,
  payload: { shelves, isOrderContext },
});
