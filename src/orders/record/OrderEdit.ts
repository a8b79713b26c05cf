import { PRODUCT } from '../../config/constants';
import { normalizeProduct } from '../../products/normalizeProduct';
import { isProduct, requestText } from '../../products/productKinds';
import type { OrderedProduct, OrderLineRecord, OrderRecord } from '../OrderRecord';
import { orderLineKey, toOpenOrderLines, withQuantity } from './openOrderLines';

/** One press. It never holds a total: what an earlier press leaves is only known at its turn. */
export type OrderEdit = {
  orderId: number;
  product: OrderedProduct;
  /** Gives the customer what they typed, when the edit has failed. */
  handBack?: () => void;
} & ({ step: number; note?: undefined } | { step?: undefined; note: string });

export const isAdd = (edit: OrderEdit): edit is OrderEdit & { step: number } =>
  (edit.step ?? 0) > 0;

/** The last line of the edit's product. */
export function findEditedLine(lines: OrderLineRecord[], { product }: OrderEdit) {
  const key = orderLineKey(product);
  return lines.findLast(
    (line) => line.requested_qty > 0 && orderLineKey(line.requested_product) === key,
  );
}

/** The lines after the edit. All others, and all else of the edited one, stay as they are. */
export function withEdit(lines: OrderLineRecord[], edit: OrderEdit) {
  const edited = findEditedLine(lines, edit);
  if (!edited) return isAdd(edit) ? [...lines, withQuantity(newLine(edit), edit.step)] : lines;
  const changed =
    edit.step === undefined
      ? withNote(edited, edit.note)
      : withQuantity(edited, edited.requested_qty + edit.step);
  return lines
    .map((line) => (line === edited ? changed : line))
    .filter((line) => line.requested_qty > 0);
}

/** Whether an order holds what an edit makes of the lines `before` it. */
export function hasEdit(
  { order_lines = [] }: OrderRecord,
  before: OrderLineRecord[],
  edit: OrderEdit,
) {
  const describe = (lines: OrderLineRecord[]) => {
    const line = toOpenOrderLines(lines)[orderLineKey(edit.product)];
    return line && `${line.requested_qty} ${line.requested_product.note ?? ''}`;
  };
  return describe(order_lines) === describe(withEdit(before, edit));
}

const withNote = (line: OrderLineRecord, note: string): OrderLineRecord => ({
  ...line,
  notes: note,
  requested_product: { ...line.requested_product, note },
});

/** It has no id until the server has it. */
function newLine({ product }: OrderEdit): OrderLineRecord {
  const name = requestText(product);
  const line = { id: 0, name, requested_qty: 0 };
  if (isProduct(product))
    return {
      ...line,
      requested_product: { ...product, note: '' },
      requested_product_type: 'Product',
    };
  const request = { name, description: name, product_type: PRODUCT.CUSTOM, isCustomProduct: true };
  return {
    ...line,
    requested_product: normalizeProduct(request),
    requested_product_type: 'CustomProduct',
  };
}
