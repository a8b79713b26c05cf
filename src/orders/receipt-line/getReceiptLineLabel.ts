import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getLineTotal, type ReceiptProduct } from '../parts/ReceiptProduct';

/** "Whole milk 2 delivered for $7.98", "Cheddar out of stock". Until it is settled, what became of a line is not known. */
export function getReceiptLineLabel(
  product: ReceiptProduct,
  { isSettled, outOfStock }: { isSettled: boolean; outOfStock: boolean },
) {
  const fate = outOfStock ? TEXT.RECEIPT_A11Y_OUT_OF_STOCK : TEXT.RECEIPT_A11Y_DELIVERED;
  const total = outOfStock ? '' : getLineTotal(product);
  const label = format(
    TEXT.RECEIPT_PRODUCT_CARD_A11Y_LABEL,
    product.name || product.description,
    outOfStock ? '' : product.normalizedQuantity,
    isSettled ? fate : '',
    total && format(TEXT.RECEIPT_A11Y_TOTAL, total),
  );
  return label.replace(/ +/g, ' ').trim();
}
