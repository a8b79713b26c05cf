import type { CouponRecord } from '../../coupons/CouponRecord';
import { NavigationService } from '../../navigation/NavigationService';
import type { ProductRecord } from '../../products/ProductRecord';

export const openInstructions = (product: ProductRecord) =>
  NavigationService.push('AddInstructionsForm', { product });

export const openVariationPicker = (product: ProductRecord) =>
  NavigationService.push('VariationPickerActionSheetOrModal', { product });

export function openCouponDetails(of: { coupon: Partial<CouponRecord>; product: ProductRecord }) {
  const { coupon_id } = of.coupon;
  if (coupon_id)
    NavigationService.push('CouponDetailsActionSheetOrModal', { coupon_id, product: of.product });
}
