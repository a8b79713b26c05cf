import { PRODUCT } from '../config/constants';
import type { ProductRecord } from './ProductRecord';

/** A product, or a special request, which has few of a product's fields. */
type Item = Partial<ProductRecord>;

/** Of the catalogue. The cart takes everything else for a special request. */
export const isProduct = (item: Item): item is ProductRecord & { type: 'normal' | 'by weight' } =>
  (item.type === 'normal' || isByWeight(item)) && !item.isCustomProduct;
export const isByWeight = ({ type }: Item) => type === PRODUCT.BY_WEIGHT;
export const isCustom = (item: Item) => item.type === PRODUCT.CUSTOM || !!item.isCustomProduct;
/** Sold by weight, but in pieces that have a name: bananas. */
export const hasCustomLabel = (item: Item) =>
  isByWeight(item) && !!item.hasCustomLabel && !!item.descriptionLabels?.length;
/** It stands for all its colours and sizes, and is none of them. */
export const isVariationParent = ({ id, parent }: Item) =>
  !!parent?.variationDimensions.length &&
  parent.variationProducts.every(({ product_id }) => String(product_id) !== String(id));
export const hasWeightDescription = ({ bulletPoints }: Item) => !!bulletPoints?.length;
export const isLowStock = ({ low_stock }: Item) => !!low_stock;

export const isVarietyPack = ({ nutrition = [] }: Item) => nutrition.length > 1;
export const hasProductWarnings = ({ nutrition = [] }: Item) =>
  nutrition.some((entry) => entry.warnings);
export const hasIngredients = ({ ingredients, nutrition = [] }: Item) =>
  !!ingredients || nutrition.some((entry) => entry.ingredients);
export const hasNutritionLabels = ({ nutrition = [] }: Item) =>
  nutrition.some((entry) => entry.nutritionLabels.length > 0);

/** Nobody asks for this one yet. */
export const productMatcher = (product: Item) => (other: Item) => other.key === product.key;
/** Special requests are known by their text. */
export const specialRequestMatcher = (request: Item) => (other: Item) =>
  !isProduct(other) && requestText(other) === requestText(request);
export const requestText = ({ name, description }: Item) => (name || description || '').trim();
