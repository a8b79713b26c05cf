import type { BulkEntry } from '../../cart/addMultipleToCart';
import { isByWeight } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import type { OrderLineRecord, OrderRecord } from '../OrderRecord';

interface Reorder {
  order: Pick<OrderRecord, 'order_lines'>;
  /** What the store sells now. */
  zarvoProducts: ProductRecord[];
}

/** Holds an order against today's catalogue: what to add, what is gone, and the lines with today's products. */
export function normalizeZarvoProducts({ order, zarvoProducts }: Reorder) {
  // The ids of special requests are not the catalogue's.
  const soldNow = (product?: ProductRecord) =>
    product?.isCustomProduct ? undefined : zarvoProducts.find(({ id }) => id === product?.id);
  const order_lines = (order.order_lines ?? []).map((line) => ({
    ...line,
    zarvo_requested_product: soldNow(line.requested_product),
    zarvo_actual_product: soldNow(line.actual_product),
  }));
  const productsToDisable = order_lines.flatMap((line) => [
    ...idIfGone(line.actual_product, line.zarvo_actual_product),
    ...idIfGone(line.requested_product, line.zarvo_requested_product),
  ]);
  return {
    order_lines,
    productsToAdd: order_lines.flatMap((line) => toCartEntry(line) ?? []),
    productsToDisable,
    somethingHasChanged: productsToDisable.length > 0 || order_lines.some(hasChanged),
  };
}

const idIfGone = (product?: ProductRecord, soldNow?: ProductRecord) =>
  product?.id === undefined || product.isCustomProduct || soldNow ? [] : [product.id];

const hasChanged = (line: OrderLineRecord) =>
  !(line.zarvo_requested_product ?? line.zarvo_actual_product) ||
  line.actual_product?.price !== line.zarvo_actual_product?.price ||
  line.requested_product.price !== line.zarvo_requested_product?.price;

/** Nothing for a line that the shopper filled with something else. */
function toCartEntry(line: OrderLineRecord): BulkEntry | undefined {
  const product = line.actual_product ?? line.requested_product;
  const { id, name, isCustomProduct } = product;
  if (id !== line.requested_product.id) return undefined;
  if (isCustomProduct) return { id, name, qty: line.requested_qty };
  if (!isByWeight(product)) return { id, qty: line.requested_qty };
  const soldNow = line.zarvo_requested_product;
  return { id, qty: soldNow && (soldNow.unitWeight || 1) };
}
