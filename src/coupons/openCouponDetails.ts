/*
 * Opens the details of a coupon for a product, handing over the coupon's id instead of its record;
 * without an id nothing happens.
 */
import { NavigationService } from '../navigation/NavigationService';
import type { ProductRecord } from '../products/ProductRecord';
import type { CouponRecord } from './CouponRecord';

export function openCouponDetails(of: { coupon: Partial<CouponRecord>; product: ProductRecord }) {
  const { coupon_id } = of.coupon;
  if (coupon_id)
    NavigationService.push('CouponDetailsActionSheetOrModal', { coupon_id, product: of.product });
}
