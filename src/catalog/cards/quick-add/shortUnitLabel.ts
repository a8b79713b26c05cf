import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';

/** The unit that stands beside a quantity: "lbs", "bananas", "Pkgs"; empty for what is not sold by weight. */
export function shortUnitLabel({ unitLabel = '' }: Partial<ProductRecord>) {
  if (!/package/i.test(unitLabel)) return unitLabel;
  return /^package$/i.test(unitLabel) ? TEXT.PACKAGE_SHORT : TEXT.PACKAGES_SHORT;
}

/** "3 bananas" or "2", to be spoken. */
export const countInUnits = (product: ProductRecord) =>
  product.quantity > 0
    ? `${product.normalizedQuantity} ${shortUnitLabel(product)}`.trim()
    : String(product.quantity);
