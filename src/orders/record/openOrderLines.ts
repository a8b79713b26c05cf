import { isProduct, requestText } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { roundQuantity, withNormalizedQty } from '../../products/quantities';
import type { OrderLineRecord } from '../OrderRecord';

/** By `orderLineKey`: products by ascending id, then special requests. */
type OpenOrderLines = Record<string, OrderLineRecord>;

/** A special request is known by its text: its id differs from place to place, and may be a product's. */
export const orderLineKey = (product: Partial<ProductRecord>) =>
  isProduct(product) ? String(product.id) : `request:${requestText(product)}`;

/** One entry for each thing ordered. Of two lines of one product it is the last, with their sum. */
export function toOpenOrderLines(lines: OrderLineRecord[]) {
  const entries: OpenOrderLines = {};
  for (const line of lines) {
    if (!(line.requested_qty > 0)) continue;
    const key = orderLineKey(line.requested_product);
    const earlier = entries[key];
    entries[key] = earlier ? withQuantity(line, earlier.requested_qty + line.requested_qty) : line;
  }
  return entries;
}

export function withQuantity(line: OrderLineRecord, amount: number): OrderLineRecord {
  const quantity = roundQuantity(amount);
  const requested_product = withNormalizedQty({ ...line.requested_product, quantity });
  return { ...line, requested_qty: quantity, requested_product };
}
