import { currencyFormat } from '../text/currencyFormat';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { hasCustomLabel, hasWeightDescription, isByWeight } from './productKinds';
import type { ProductRecord } from './ProductRecord';
import { roundQuantity } from './quantities';

/** "$0.24": of one piece where pounds are sold by the piece. */
export function price(product: ProductRecord, onSale = false) {
  if (hasCustomLabel(product)) {
    // As a fraction, half a cent can lie just below a half.
    const cents = roundQuantity(100 * (onSale ? product.unitSalePrice : product.unitPrice));
    return currencyFormat(Math.round(cents) / 100);
  }
  return currencyFormat(onSale ? product.salePrice : product.price);
}

/** "$2.00 per lb"; nothing for what is not sold by weight. */
export function pricePerLb(product: ProductRecord) {
  if (!isByWeight(product)) return undefined;
  const dollars = product.onSale ? product.salePrice : product.price;
  return `${currencyFormat(dollars)} ${format(TEXT.PER_UNIT, TEXT.POUND)}`;
}

/** "1 gal", "banana" or "lb". */
export function size(product: ProductRecord) {
  if (!isByWeight(product)) return product.size || '';
  return hasCustomLabel(product) ? product.descriptionLabels[0] || '' : TEXT.POUND;
}

/** "1 gal", "per banana (approx.)" or "per lb". */
export function sizeLabel(product: ProductRecord, isApproximate = false) {
  if (!isByWeight(product)) return size(product);
  const text = isApproximate && hasCustomLabel(product) ? TEXT.PER_UNIT_APPROX : TEXT.PER_UNIT;
  return format(text, size(product));
}

/** "About 0.4 lb per banana", else the `sizeLabel`. */
export function sizeDescriptor(product: ProductRecord) {
  const { unitWeight } = product;
  if (!hasCustomLabel(product) || !unitWeight) return sizeLabel(product);
  const unit = unitWeight <= 1 ? TEXT.POUND : TEXT.POUNDS;
  return format(TEXT.ABOUT_WEIGHT, unitWeight, unit, sizeLabel(product));
}

export const weightDescription = (product: ProductRecord) =>
  hasWeightDescription(product)
    ? product.bulletPoints.map((point) => `${point}. `).join('')
    : undefined;
