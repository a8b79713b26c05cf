import { getCouponsWallet } from '../coupons/couponsSelectors';
import type { ProductRecord } from '../products/ProductRecord';
import { store } from '../state/store';
import { getTrackingLocation } from './getTrackingLocation';

/** What every event about a product says of it. */
export function buildBaseProductAnalytics(
  product: Partial<ProductRecord> & { product_id?: number },
) {
  const { promotion, coupon_id, onSale = false } = product;
  const params = promotion?.promotion_params;
  const hasPromotion = Object.keys(promotion ?? {}).length > 0;
  const flags = {
    bogo: product.bogo ?? false,
    buy_again: product.bought ?? false,
    featured: product.featured ?? false,
    for_you: product.for_you ?? false,
    on_sale: onSale,
    low_stock: product.low_stock ?? false,
    out_of_stock: product.outOfStock ?? false,
  };
  return {
    product_id: product.product_id ?? product.id,
    product_name: product.name,
    product_price: onSale ? product.salePrice : product.price,
    brand_name: product.brandName,
    recommender_type: product.rec_type,
    promotion_id: params?.id,
    promotion_displayed: Boolean(params?.id),
    promotion_name: promotion?.display_name,
    category_id: params?.category_id,
    category_name: promotion?.display_name,
    product_labels: Object.entries(flags).flatMap(([label, isSet]) => (isSet ? label : [])),
    ...flags,
    coupon: !hasPromotion && Boolean(coupon_id && getCouponsWallet(store.getState())[coupon_id]),
    location: getTrackingLocation(),
    coupon_id,
    is_variation: Boolean(product.parent),
    variation_color: product.variation_color,
    variation_size: product.variation_size,
    parent_product_id: product.parent_product_id,
  };
}
