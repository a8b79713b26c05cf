import { useState } from 'react';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { SHELF_EVENTS } from '../analytics/vocabulary';

/**
 * Which shelves of a list were seen, by index, and the list's `onItemImpression` that finds it out.
 * A shelf keeps quiet about its items until then: `preventAnalytics={!viewed[index]}`.
 */
export function useShelfImpressions<Item extends { name?: string } = { name?: string }>(
  location: string,
  /** Those that it refuses are not counted. Nobody passes one yet. */
  counts?: (shelf: Item) => boolean,
) {
  const [viewed, setViewed] = useState<Readonly<Record<number, true>>>({});
  const onItemImpression = ({ item, index }: { item: Item; index: number }) => {
    if (counts && !counts(item)) return;
    setViewed((before) => (before[index] ? before : { ...before, [index]: true }));
    trackShelfViewed(location, item, index);
  };
  return [viewed, onItemImpression] as const;
}

export const trackShelfViewed = (location: string, { name }: { name?: string }, index: number) =>
  AnalyticsService.track(SHELF_EVENTS.SHELF_VIEWED, {
    shelf_index: index,
    shelf_location: location,
    shelf_name: name,
  });
