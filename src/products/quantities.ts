import { PRODUCT } from '../config/constants';
import { TEXT } from '../text/TEXT';
import { isByWeight, isProduct } from './productKinds';
import type { ProductRecord } from './ProductRecord';
import type { ServerProduct } from './ServerProduct';

type Measured = Pick<
  ServerProduct,
  'quantity' | 'product_type' | 'has_custom_label' | 'unit_weight' | 'description_label'
>;

/** Three decimals. Every sum of weights goes through here: 1.2 less three times 0.4 must be 0. */
export const roundQuantity = (quantity: number) => Math.round(quantity * 1000) / 1000 || 0;

/** What the customer reads: pieces where pounds are sold by the piece, else the quantity itself. */
export function getNormalizedQuantity(product: Measured) {
  const quantity = roundQuantity(product.quantity ?? 0);
  if (product.product_type !== PRODUCT.BY_WEIGHT || !product.has_custom_label) return quantity;
  return Math.round(roundQuantity(quantity / (product.unit_weight || 1)));
}

/** "bananas", "lb"; empty for what is not sold by weight. */
export function getUnitLabel(product: Measured) {
  if (product.product_type !== PRODUCT.BY_WEIGHT) return '';
  const [one = '', many = one] = product.description_label?.length
    ? product.description_label
    : [TEXT.POUND, TEXT.POUNDS];
  return getNormalizedQuantity(product) === 1 ? one : many;
}

/** A copy whose `normalizedQuantity` and `unitLabel` fit its `quantity` again. */
export function withNormalizedQty<P extends ProductRecord>(product: P): P {
  const measured: Measured = {
    quantity: product.quantity,
    product_type: product.type,
    has_custom_label: product.hasCustomLabel,
    unit_weight: product.unitWeight,
    description_label: product.descriptionLabels,
  };
  return {
    ...product,
    normalizedQuantity: getNormalizedQuantity(measured),
    unitLabel: getUnitLabel(measured),
  };
}

/** How far one press of plus or minus moves `quantity`. */
export function quantityDelta(product: Partial<ProductRecord>) {
  if (!isProduct(product)) return 1;
  const pieces = product.bogo ? 2 : 1;
  return isByWeight(product) ? roundQuantity(pieces * (product.unitWeight || 1)) : pieces;
}

/** How much `quantity` one piece is. 0 for plain weight: however much it is, it counts as one. */
export function pieceSize(product: Partial<ProductRecord>) {
  if (!isByWeight(product)) return 1;
  return product.hasCustomLabel ? product.unitWeight || 1 : 0;
}

/** The part of `quantity` that can be sold: half a banana cannot. */
export function wholePieces(product: Partial<ProductRecord>, quantity: number) {
  const size = pieceSize(product);
  return size ? Math.floor(roundQuantity(quantity / size)) * size : quantity;
}
