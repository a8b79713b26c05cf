import { toDollars } from '../../checkout/orderAmounts';
import { normalizeProduct } from '../../products/normalizeProduct';
import { roundQuantity } from '../../products/quantities';
import type { OrderLineRecord } from '../OrderRecord';
import type { LineProduct, ServerOrder, ServerOrderLine } from '../ServerOrder';

const SPECIAL_REQUEST = 'CustomProduct';

/** The lines of an order, with products that cards and the cart take as they are. */
export const getNormalizedOrderLines = ({ order_lines }: Pick<ServerOrder, 'order_lines'>) =>
  (order_lines ?? []).map(normalizeLine);

function normalizeLine(line: ServerOrderLine): OrderLineRecord {
  const requested_qty = roundQuantity(Number(line.requested_qty));
  // Null is "not shopped yet", and 0 is "none found".
  const shopped = Number(line.actual_qty ?? NaN);
  const actual_qty = shopped >= 0 ? roundQuantity(shopped) : undefined;
  return {
    ...line,
    requested_qty,
    requested_product: requestedProduct(line, requested_qty),
    actual_qty,
    actual_product: line.actual_product
      ? actualProduct(line, line.actual_product, actual_qty ?? 0)
      : undefined,
    actual_total: toDollars(line.actual_total ?? 0),
  };
}

function requestedProduct(line: ServerOrderLine, quantity: number) {
  const product = line.requested_product;
  if (line.requested_product_type !== SPECIAL_REQUEST)
    return normalizeProduct({ ...product, quantity, note: line.notes ?? '' });
  return normalizeProduct({
    ...product,
    product_id: product.id,
    quantity,
    name: product.description ?? '',
    product_type: SPECIAL_REQUEST,
    isCustomProduct: true,
  });
}

function actualProduct(line: ServerOrderLine, product: LineProduct, quantity: number) {
  const isCustomProduct = line.actual_product_type === SPECIAL_REQUEST;
  return normalizeProduct({
    ...product,
    product_id: product.id,
    quantity,
    isCustomProduct,
    note: line.notes ?? '',
    name: isCustomProduct ? (product.description ?? '') : line.name,
  });
}
