import { isByWeight } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';

const SENTENCES = {
  add: TEXT.QUANTITY_A11Y_ADD,
  added: TEXT.QUANTITY_A11Y_ADDED,
  remove: TEXT.QUANTITY_A11Y_REMOVE,
  removed: TEXT.QUANTITY_A11Y_REMOVED,
};

/** "Add 0.5 lb Grapes to Cart" names a button; "Added ..." is said after its press. `amount` is the step. */
export const formatProductAccessibilityLabel = (
  product: Partial<ProductRecord>,
  action: keyof typeof SENTENCES,
  context: string,
  amount: number,
) => format(SENTENCES[action], amount, customProductLabel(product), product.name ?? '', context);

function customProductLabel(product: Partial<ProductRecord>) {
  const [one = '', many = one] = unitWords(product);
  return (product.quantity ?? 0) > 1 ? many : one;
}

function unitWords(product: Partial<ProductRecord>) {
  const { hasCustomLabel, descriptionLabels = [] } = product;
  if (!hasCustomLabel) return isByWeight(product) ? [TEXT.POUND, TEXT.POUNDS] : [];
  return descriptionLabels[0] === 'Package'
    ? [TEXT.PACKAGE_SHORT, TEXT.PACKAGES_SHORT]
    : descriptionLabels;
}
