/*
 * Names an event by the declared source, sends it with the properties of the product, and then
 * sends the product's view beacon if it has one.
 */
import type { ProductRecord } from '../products/ProductRecord';
import { AnalyticsService } from './AnalyticsService';
import { buildBaseProductAnalytics } from './buildBaseProductAnalytics';
import { CriteoService } from './CriteoService';
import type { EventTemplate } from './EventName';
import { nameEvent } from './nameEvent';

/** Tells analytics, and whoever advertises it, that a product was seen. */
export function trackProductSeen(
  template: EventTemplate,
  { item, index }: { item: ProductRecord; index: number },
  { source, ...declared }: Record<string, unknown>,
) {
  // Later spreads win: a declared grid_index replaces the index, and values built from the product
  // replace declared ones.
  AnalyticsService.track(nameEvent(template, source), {
    grid_index: index,
    ...declared,
    ...buildBaseProductAnalytics(item),
  });
  const { onViewBeacon } = item.beacons ?? {};
  if (onViewBeacon) CriteoService.sendBeacon(onViewBeacon);
}
