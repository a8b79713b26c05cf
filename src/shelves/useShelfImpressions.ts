import { useState } from 'react';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { SHELF_EVENTS } from '../analytics/vocabulary';

/**
 * Which shelves of a list were seen, by index, and the list's `onItemImpression` that finds it out.
 * A shelf keeps quiet about its items until then: `preventAnalytics={!viewed[index]}`.
 */
export function useShelfImpressions<Item extends { name?: string } = { name?: string }>(
  location: string,
  counts?: (shelf: Item) => boolean,
  /** What events call the list's first item, where rows of its head count too. */
  firstIndex = 0,
) {
  const [viewed, setViewed] = useState<Readonly<Record<number, true>>>({});
  const onItemImpression = ({ item, index }: { item: Item; index: number }) => {
    if (counts && !counts(item)) return;
    setViewed((before) => (before[index] ? before : { ...before, [index]: true }));
    AnalyticsService.track(SHELF_EVENTS.SHELF_VIEWED, {
      shelf_index: firstIndex + index,
      shelf_location: location,
      shelf_name: item.name,
    });
  };
  return [viewed, onItemImpression] as const;
}
