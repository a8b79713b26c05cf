/*
 * Turns a product with gaps and nulls into the complete record that the rest of the app reads.
 * Plain fields get their defaults here, while amounts, pictures, nutrition, variations and the
 * leading promotion come from helpers that read the same server product. A finished record passes
 * through untouched, so callers may normalize without knowing which of the two they hold.
 * `normalizeRecommendedProduct` writes `rec_type` onto the result itself, which for a finished
 * record is the very object that was passed in.
 */
import { PRODUCT } from '../config/constants';
import type { ProductRecord } from './ProductRecord';
import { getNormalizedQuantity, getUnitLabel, roundQuantity } from './quantities';
import { choosePromotion } from './record/choosePromotion';
import { readImage, readImageAssets } from './record/readImages';
import { readNutrition } from './record/readNutrition';
import { readVariationParent } from './record/readVariationParent';
import type { ServerProduct } from './ServerProduct';

const isNormalized = (product: ServerProduct | ProductRecord): product is ProductRecord =>
  'isNormalized' in product && product.isNormalized;

/** Every product of the server comes through here. A record is given back as it is. */
export function normalizeProduct(product: ServerProduct | ProductRecord): ProductRecord {
  // A record uses other names than the server, such as `id` for `product_id`, so reading it a
  // second time would lose those values.
  if (isNormalized(product)) return product;

  // An empty `display_name` falls back too, hence `||`. Trimming removes the blank that a missing
  // brand leaves: " Milk" becomes "Milk".
  const name = (product.display_name || `${product.brand_name ?? ''} ${product.name ?? ''}`).trim();
  const price = product.price ?? 0;
  const salePrice = product.sale_price ?? 0;
  const isSoldInPieces = product.product_type === PRODUCT.BY_WEIGHT && product.has_custom_label;
  // A weight that is missing or 0 counts as 1, which makes the unit prices equal the plain ones.
  // With 0.4 lb a piece, a price of 2.5 gives a `unitPrice` of 1.
  const unit = (isSoldInPieces && product.unit_weight) || 1;
  const categories = product.categories ?? [];
  const promotions = product.cpg_promotions ?? [];
  // Most nulls become a default or undefined, but `nutrition_attributes_for_you` is handed on as
  // it came, because its absence has a meaning of its own. `key` falls back to the name when there
  // is no id.
  return {
    id: product.product_id ?? undefined,
    name,
    key: product.product_id || name,
    price,
    unitPrice: price * unit,
    note: product.note ?? '',
    onSale: !!product.on_sale,
    salePrice,
    unitSalePrice: salePrice * unit,
    bogo: !!product.on_sale && !!product.bogo,
    for_you: !!product.for_you,
    bought: !!product.bought,
    featured: !!product.featured,
    description: product.description ?? '',
    bulletPoints: product.bullet_points ?? [],
    size: product.size ?? '',
    quantity: roundQuantity(product.quantity ?? 0),
    normalizedQuantity: getNormalizedQuantity(product),
    image: readImage(product),
    unitLabel: getUnitLabel(product),
    categories,
    type: product.product_type ?? '',
    isCustomProduct: !!product.isCustomProduct,
    unitWeight: roundQuantity(product.unit_weight ?? 0),
    unitOfMeasure: product.unit_of_measure ?? undefined,
    descriptionLabels: product.description_label ?? [],
    hasCustomLabel: !!product.has_custom_label,
    imageAssets: readImageAssets(product),
    brandName: product.brand_name ?? '',
    ingredients: product.ingredients ?? undefined,
    nutrition: readNutrition(product),
    allergen_info: product.allergen_info ?? undefined,
    choking_hazard: product.choking_hazard ?? undefined,
    beacons: product.beacons ?? {},
    promotion: choosePromotion(promotions),
    featuredPromotions: promotions,
    coupon_id: product.coupon_id ?? undefined,
    outOfStock: product.oos ?? undefined,
    purchaseLimit: product.purchase_limit ?? undefined,
    isNormalized: true,
    termsRequired: categories.some((category) => category.terms_required),
    low_stock: product.low_stock ?? undefined,
    is_healthy_choice: product.is_healthy_choice ?? undefined,
    parent: product.parent ? readVariationParent(product.parent) : undefined,
    parent_product_id: product.parent_product_id ?? undefined,
    variation_color: product.variation_color ?? undefined,
    variation_parent: product.variation_parent ?? undefined,
    variation_size: product.variation_size ?? undefined,
    attributes: product.attributes ?? [],
    nutrition_attributes_for_you: product.nutrition_attributes_for_you,
  };
}

/** The record of a product that a shelf of this recommender brought. */
export const normalizeRecommendedProduct = (
  product: ServerProduct | ProductRecord,
  recommenderType: string | undefined,
): ProductRecord => Object.assign(normalizeProduct(product), { rec_type: recommenderType });
