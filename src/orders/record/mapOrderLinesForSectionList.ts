import { ORDER_LINE_TYPES, ORDER_STATUS } from '../../config/constants';
import { TEXT } from '../../text/TEXT';
import type { OrderLineRecord, OrderRecord } from '../OrderRecord';
import { isOrderCancelled } from './orderStatuses';

const { DELIVERED, SUBSTITUTED, OUT_OF_STOCK, ITEMS_IN_ORDER } = ORDER_LINE_TYPES;

type Order = Partial<Pick<OrderRecord, 'status' | 'shop_only' | 'order_lines'>>;
type SectionKey = (typeof ORDER_LINE_TYPES)[keyof typeof ORDER_LINE_TYPES];
/** `disableAdd`: it cannot be ordered again. */
export type ReceiptLine = OrderLineRecord & { disableAdd?: boolean };
export interface ReceiptSection {
  key: SectionKey;
  title: string;
  data: ReceiptLine[];
}

/** The four sections of a receipt, empty ones too; none for an order without lines. */
export function mapOrderLinesForSectionList({
  order = {},
  productsToDisable = [],
  forActionSheet = false,
}: {
  order?: Order;
  /** Ids of the products that cannot be ordered again. */
  productsToDisable?: readonly (number | undefined)[];
  /** For the page that orders it again, and not for a receipt. */
  forActionSheet?: boolean;
}): ReceiptSection[] {
  if (!order.order_lines?.length) return [];
  const lines: ReceiptLine[] = forActionSheet
    ? order.order_lines.map((line) => withDisableAdd(line, productsToDisable))
    : order.order_lines;
  const sectionsOf = forActionSheet ? reorderSections : receiptSections;
  const section = (key: SectionKey, title: string) => ({
    key,
    title,
    data: lines.filter((line) => sectionsOf(line, order).includes(key)),
  });
  return [
    section(DELIVERED, order.shop_only ? TEXT.VIEW_ORDERS_PICKED_UP : TEXT.RECEIPT_DELIVERED),
    section(SUBSTITUTED, TEXT.RECEIPT_SUBSTITUTION),
    section(OUT_OF_STOCK, TEXT.RECEIPT_OUT_OF_STOCK),
    section(ITEMS_IN_ORDER, TEXT.ITEMS_IN_ORDER),
  ];
}

/** A line of a delivered order stands in every section whose test it meets, and in one at least. */
function receiptSections(line: ReceiptLine, order: Order): SectionKey[] {
  if (isOrderCancelled(order.status)) return [ITEMS_IN_ORDER];
  if (order.status !== ORDER_STATUS.DELIVERED) return [];
  const keys: SectionKey[] = [];
  if (line.actual_product?.id === line.requested_product.id) keys.push(DELIVERED);
  if (line.substituted) keys.push(SUBSTITUTED);
  if (line.not_found) keys.push(OUT_OF_STOCK);
  return keys.length ? keys : [DELIVERED];
}

function reorderSections(line: ReceiptLine, order: Order): SectionKey[] {
  if (line.disableAdd) return [OUT_OF_STOCK];
  if (order.status !== ORDER_STATUS.DELIVERED) return [ITEMS_IN_ORDER];
  return [line.substituted ? SUBSTITUTED : DELIVERED];
}

/** What was bought is offered again, whether or not the store still sells what it replaced. */
function withDisableAdd(line: OrderLineRecord, ids: readonly (number | undefined)[]): ReceiptLine {
  const { id, isCustomProduct } = line.actual_product ?? line.requested_product;
  return id && !isCustomProduct && ids.includes(id) ? { ...line, disableAdd: true } : line;
}
