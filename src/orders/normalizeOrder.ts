import type { OrderRecord } from './OrderRecord';
import { getNormalizedOrderLines } from './record/getNormalizedOrderLines';
import { getOrderLabel } from './record/getOrderLabel';
import type { LineProduct, ServerOrder } from './ServerOrder';

/** Every order of the server comes through here, and may do so twice. Fields it does not know stay. */
export function normalizeOrder<Sent extends ServerOrder>(order: Sent) {
  const lines = getNormalizedOrderLines(order);
  const normalized: Omit<Sent, keyof OrderRecord> & OrderRecord = {
    ...order,
    status: order.status ?? '',
    order_lines: lines,
    label: getOrderLabel(order),
    item_count: order.item_count || lines.length,
    availableCreditCards: order.available_credit_cards,
    circular_image_url: order.circular_image_url || order.store?.circular_image_url,
    imageUrls:
      order.image_urls ??
      (order.order_lines ?? []).map(
        (line) => pictureOf(line.actual_product) || pictureOf(line.requested_product),
      ),
    driver: order.driver ?? {},
    reschedulable_by_end_time: order.reschedulable_by_end_time,
  };
  return normalized;
}

function pictureOf(product: LineProduct | null | undefined) {
  if (!product) return '';
  return ('isNormalized' in product ? product.image.url : product.image_url) ?? '';
}
