import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getLineTotal, type ReceiptProduct } from '../parts/ReceiptProduct';

/** "Whole milk 2 delivered for $7.98", "Cheddar out of stock". Only a delivered order tells what became of a line. */
export function getReceiptLineLabel(
  product: ReceiptProduct,
  { isDelivered, outOfStock }: { isDelivered: boolean; outOfStock: boolean },
) {
  const fate = outOfStock ? TEXT.RECEIPT_A11Y_OUT_OF_STOCK : TEXT.RECEIPT_A11Y_DELIVERED;
  const label = format(
    TEXT.RECEIPT_PRODUCT_CARD_A11Y_LABEL,
    product.name || product.description,
    outOfStock ? '' : product.normalizedQuantity,
    isDelivered ? fate : '',
    outOfStock ? '' : format(TEXT.RECEIPT_A11Y_TOTAL, currencyFormat(getLineTotal(product))),
  );
  return label.replace(/ +/g, ' ').trim();
}
