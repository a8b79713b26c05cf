import { COUPONS } from '../state/actionTypes';
import type { Basket } from './Basket';
import type { CouponRecord, CouponsProgress, ServerCoupon } from './CouponRecord';
import type { ProgressScope } from './couponsRequests';

/** A part of a shelf: the coupons of its products, or those that it shows. */
export interface ShelfWithCoupons {
  type?: string;
  items?: unknown[];
  metadata?: { coupons?: (ServerCoupon | null)[] } | null;
}

export type CouponsAction =
  | { type: typeof COUPONS.CLIP_COUPON_REQUEST; payload: { coupon_id: string } }
  | {
      type: typeof COUPONS.COUPON_CLIP_SUCCESS;
      payload: { coupon_id: string; clipped_coupons: ServerCoupon[]; basket: Basket };
    }
  | { type: typeof COUPONS.COUPON_CLIP_FAILURE; payload: { coupon_id: string; error: unknown } }
  | {
      /** That of a cart also says that it is now the one in use. */
      type: typeof COUPONS.COUPONS_PROGRESS_REQUEST;
      /** `route` is where the customer is told of it, if anywhere. */
      payload: { basket: Basket; scope: ProgressScope; route?: string };
    }
  | {
      type: typeof COUPONS.COUPONS_PROGRESS_SUCCESS;
      payload: CouponsProgress & { basket: Basket };
    }
  | { type: typeof COUPONS.COUPONS_PROGRESS_FAILURE; payload: unknown }
  | { type: typeof COUPONS.COUPON_HAS_ANIMATED; payload: { coupon_id: string; basket: Basket } }
  | {
      type: typeof COUPONS.ADD_COUPONS_TO_STORE;
      payload: { coupons: ServerCoupon[]; basket?: Basket };
    }
  | {
      type: typeof COUPONS.ADD_COUPONS_TO_STORE_WITH_CONTEXT;
      payload: { coupons: ServerCoupon[]; basket?: Basket };
    }
  | {
      type: typeof COUPONS.ADD_SHELVES_COUPONS_TO_STORE;
      payload: { shelves: ShelfWithCoupons[]; basket?: Basket };
    };

export const clipCouponAction = ({
  coupon_id,
}: Pick<CouponRecord, 'coupon_id'>): CouponsAction => ({
  type: COUPONS.CLIP_COUPON_REQUEST,
  payload: { coupon_id },
});
export const setCouponHasAnimated = (
  { coupon_id }: Pick<CouponRecord, 'coupon_id'>,
  basket: Basket,
): CouponsAction => ({
  type: COUPONS.COUPON_HAS_ANIMATED,
  payload: { coupon_id, basket },
});
/** Into the wallet of the basket that was asked about, or else of whatever the customer fills now. */
export const putCouponsInGlobalState = (payload: {
  coupons: ServerCoupon[];
  basket?: Basket;
}): CouponsAction => ({ type: COUPONS.ADD_COUPONS_TO_STORE, payload });
/** Into the wallet of the cart in use, unless another is named. */
export const putShelvesCouponsInGlobalState = (payload: {
  shelves: ShelfWithCoupons[];
  basket?: Basket;
}): CouponsAction => ({ type: COUPONS.ADD_SHELVES_COUPONS_TO_STORE, payload });
