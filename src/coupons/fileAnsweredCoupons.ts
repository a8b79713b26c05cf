import { FetchService } from '../net/FetchService';
import { store } from '../state/store';
import type { ServerCoupon } from './CouponRecord';
import { putCouponsInGlobalState } from './couponsActions';

/**
 * Coupons fresh from the server replace those in the wallet. Their progress is that of the cart at the location
 * that was asked, so they are dropped when the wallet in use has become another store's or an order's.
 */
export function fileAnsweredCoupons(coupons: ServerCoupon[], askedLocation?: number | null) {
  const isSameStore = FetchService.getStoreParams().store_location_id === askedLocation;
  if (isSameStore && !FetchService.getIsCurrentContextOrder())
    store.dispatch(putCouponsInGlobalState({ coupons }));
}
