import { buildBaseProductAnalytics } from '../analytics/buildBaseProductAnalytics';
import type { ProductRecord } from '../products/ProductRecord';

export function buildFavoritesProductAnalytics(product: ProductRecord) {
  const { product_id, product_name, product_price, brand_name, on_sale } =
    buildBaseProductAnalytics(product);
  return { product_id, product_name, product_price, brand_name, on_sale };
}

export function buildFavoritesFromDetailProductAnalytics(product: ProductRecord) {
  const { recommender_type: _, ...properties } = buildBaseProductAnalytics(product);
  return properties;
}
