import { isByWeight } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { withNormalizedQty } from '../../../products/quantities';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';

const SENTENCES = {
  add: TEXT.QUANTITY_A11Y_ADD,
  added: TEXT.QUANTITY_A11Y_ADDED,
  remove: TEXT.QUANTITY_A11Y_REMOVE,
  removed: TEXT.QUANTITY_A11Y_REMOVED,
};

/** "Add 1 banana Bananas to Cart" names a button; "Added ..." is said after its press. `step` is in the line's own unit. */
export function formatProductAccessibilityLabel(
  product: ProductRecord,
  action: keyof typeof SENTENCES,
  context: string,
  step: number,
) {
  const amount = withNormalizedQty({ ...product, quantity: step }).normalizedQuantity;
  const [one = '', many = one] = unitWords(product);
  const unit = amount > 1 ? many : one;
  // What is not sold by weight has no unit, and leaves no gap for one.
  return format(SENTENCES[action], amount, unit, product.name, context).replace('  ', ' ');
}

function unitWords(product: ProductRecord) {
  const { hasCustomLabel, descriptionLabels } = product;
  if (!hasCustomLabel) return isByWeight(product) ? [TEXT.POUND, TEXT.POUNDS] : [];
  return descriptionLabels[0] === 'Package'
    ? [TEXT.PACKAGE_SHORT, TEXT.PACKAGES_SHORT]
    : descriptionLabels;
}
