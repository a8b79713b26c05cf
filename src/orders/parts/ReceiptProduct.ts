import type { ProductRecord } from '../../products/ProductRecord';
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

/** Dollars. A line that has not been charged counts at the price that it shows. */
export const getLineTotal = (product: ReceiptProduct) =>
  product.actual_total ||
  (product.onSale ? product.unitSalePrice : product.unitPrice) * product.normalizedQuantity;
