import type { OrderRecord } from './OrderRecord';
import { getNormalizedOrderLines } from './record/getNormalizedOrderLines';
import { readStatus } from './record/orderStatuses';
import type { ServerOrder } from './ServerOrder';

/** Every whole order of the server comes through here, and may do so twice. Fields it does not know stay. */
export function normalizeOrder<Sent extends ServerOrder>(order: Sent) {
  const lines = getNormalizedOrderLines(order);
  const normalized: Omit<Sent, keyof OrderRecord> & OrderRecord = {
    ...order,
    status: readStatus(order),
    order_lines: lines,
    item_count: order.item_count || lines.length,
    circular_image_url: order.circular_image_url || order.store?.circular_image_url,
    availableCreditCards: order.available_credit_cards ?? order.availableCreditCards,
    imageUrls:
      order.image_urls ??
      order.imageUrls ??
      lines.map((line) => line.actual_product?.image.url || line.requested_product.image.url || ''),
    driver: order.driver ?? {},
    // A newer copy without it means that the time has run out.
    reschedulable_by_end_time: order.reschedulable_by_end_time,
  };
  return normalized;
}
