import type { ProductRecord } from '../products/ProductRecord';
import type { CouponRecord } from './CouponRecord';

/** What events about a coupon say of it and of the product that it was seen on. Further fields win. */
export const buildCouponAnalytics = <Further extends object>({
  coupon,
  product = {},
  ...further
}: {
  coupon: Partial<CouponRecord>;
  product?: Partial<ProductRecord>;
} & Further) => ({
  coupon_provider: coupon.coupon_provider,
  coupon_id: coupon.coupon_id,
  coupon_amount: coupon.savings,
  product_id: product.id,
  product_price: product.price,
  buy_again: product.bought,
  brand_name: product.brandName,
  ...further,
});
