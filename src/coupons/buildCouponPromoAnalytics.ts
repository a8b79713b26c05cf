/**
 * Puts a coupon into the fields of a promotion event, with fixed values where a coupon has none of
 * its own. A missing `grid_index` becomes 0, and `overrides` come last and win.
 */
interface CouponOffer<Overrides> {
  coupon_id?: string;
  title: string;
  product?: { grid_index?: unknown };
  overrides?: Overrides;
}

/** A coupon in the words of the events about promotions. */
export const buildCouponPromoAnalytics = <const Overrides extends object>({
  coupon_id,
  title,
  product,
  overrides,
}: CouponOffer<Overrides>) => ({
  name: title,
  promotion_name: title,
  grid_index: product?.grid_index ?? 0,
  position: 'coupon',
  category_id: 0,
  creative: 'coupon',
  promotion_id: coupon_id,
  shelf_index: 0,
  view_scope_id: 'coupon',
  view_scope_title: 'coupon',
  coupon: coupon_id,
  promotion_display_format: 'coupon',
  category_name: 'coupon',
  ...overrides,
});
