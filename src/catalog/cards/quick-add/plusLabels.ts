import type { ProductRecord } from '../../../products/ProductRecord';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { formatProductAccessibilityLabel } from '../spoken/formatProductAccessibilityLabel';
import { variationsLabel } from '../spoken/getProductCardA11yActions';
import type { CardLine } from '../useCardLine';

/** Of a plus that adds one step. */
export const labelOfPlus = ({ product, context, step }: CardLine) =>
  formatProductAccessibilityLabel(product, 'add', context, step);

/** Of one that only opens something: the pill of a quantity, or the picker of variations. */
export const labelOfOptions = (product: ProductRecord) =>
  format(TEXT.PRODUCT_CARD_A11Y_CONTROL, variationsLabel(product), product.name);
