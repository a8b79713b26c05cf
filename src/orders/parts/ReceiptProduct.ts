import { isCustom } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { currencyFormat } from '../../text/currencyFormat';
import type { OrderLineRecord } from '../OrderRecord';

/** A product with what a receipt knows of its line. */
export interface ReceiptProduct extends ProductRecord {
  orderLineId?: number;
  /** Dollars. */
  actual_total?: number | null;
  /** The customer has reported an issue with the line. */
  customerOrderLineFeedback?: OrderLineRecord['customer_order_line_feedback'];
}

/** What was bought for a line; until something is, what was asked for. */
export const getReceiptProduct = (line: OrderLineRecord) => ({
  ...(line.actual_product ?? line.requested_product),
  orderLineId: line.id,
  actual_total: line.actual_total,
  customerOrderLineFeedback: line.customer_order_line_feedback,
});

/**
 * What a line costs: until it has been charged, the price that it shows. Empty for a special request that nobody has
 * bought yet, as its price is not known.
 */
export function getLineTotal(product: ReceiptProduct) {
  const price = product.onSale ? product.unitSalePrice : product.unitPrice;
  const total = product.actual_total || price * product.normalizedQuantity;
  return total || !isCustom(product) ? currencyFormat(total) : '';
}
