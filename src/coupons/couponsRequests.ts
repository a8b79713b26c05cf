import { ENDPOINT } from '../net/ENDPOINT';
import { PostConfig } from '../net/RequestConfig';
import type { StoreParams } from '../shopping/shopSelectors';

export const postClipCoupon = (coupon_id: string, shop: StoreParams) =>
  PostConfig({
    endpoint: ENDPOINT.COUPONS_CLIP,
    params: { coupon_id, clip_source: 'mobile', ...shop },
  });

/** Of the cart at a store, or of an order. */
export type ProgressScope = Omit<StoreParams, 'zip'> | { user_id?: number; order_id: number };

export const postCouponsProgress = (scope: ProgressScope) =>
  PostConfig({ endpoint: ENDPOINT.COUPONS_CALCULATE, params: { ...scope } });
