import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import { ORDER_EVENTS, PAST_ORDER_PROPERTIES } from '../../analytics/vocabulary';
import type { ItemImpression } from '../../components/lists/WithImpressions';
import { ORDER_LINE_TYPES } from '../../config/constants';
import type { ReceiptLine, ReceiptSection } from '../record/mapOrderLinesForSectionList';

/** A line of an order has come into view on that screen. */
export function trackPastOrderProductViewed(
  { item: line, index, section }: ItemImpression<ReceiptLine, ReceiptSection>,
  where: { order_id: number; screen_name: string },
) {
  if (!line.id) return;
  const seen = {
    ...where,
    index,
    past_order_property: outcomeOf(line, section),
    display_type: 'vertical',
    ...buildBaseProductAnalytics(line.actual_product ?? line.requested_product),
  };
  AnalyticsService.track(ORDER_EVENTS.PAST_ORDER_PRODUCT_VIEWED, seen);
}

function outcomeOf(line: ReceiptLine, { key }: ReceiptSection) {
  switch (key) {
    case ORDER_LINE_TYPES.DELIVERED:
      return line.substituted
        ? PAST_ORDER_PROPERTIES.SUBSTITUTED_REQUESTED
        : PAST_ORDER_PROPERTIES.DELIVERED;
    case ORDER_LINE_TYPES.SUBSTITUTED:
      return PAST_ORDER_PROPERTIES.SUBSTITUTED_DELIVERED;
    case ORDER_LINE_TYPES.OUT_OF_STOCK:
      return PAST_ORDER_PROPERTIES.OUT_OF_STOCK;
    default:
      return undefined;
  }
}
