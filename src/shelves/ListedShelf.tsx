import { useSyncExternalStore } from 'react';
import { Analytics } from '../analytics/Analytics';
import { PebwinShelf } from './PebwinShelf';
import type { RendererProps } from './RendererProps';

/** The shelves of a page that were seen, by their places. Each hears of it by itself: the whole list would draw again, in mid-scroll. */
export function seenShelves() {
  const seen = new Set<number>();
  const listeners = new Set<() => void>();
  return {
    has: (place: number) => seen.has(place),
    add: (place: number) => {
      seen.add(place);
      for (const listener of listeners) listener();
    },
    onAdd: (listener: () => void) => {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

interface ListedShelfProps extends Omit<RendererProps, 'preventAnalytics'> {
  place: number;
  seen: ReturnType<typeof seenShelves>;
  /** What events call the page, and the place. */
  location: string;
  index: number;
}

/** A shelf that keeps quiet about its items until it was seen itself. */
export function ListedShelf({
  shelf,
  place,
  seen,
  location,
  index,
  isLandingPage,
  targetShopTab,
  style,
}: ListedShelfProps) {
  const isSeen = useSyncExternalStore(seen.onAdd, () => seen.has(place));
  return (
    <Analytics shelf_location={location} shelf_index={index}>
      <PebwinShelf
        shelf={shelf}
        preventAnalytics={!isSeen}
        isLandingPage={isLandingPage}
        targetShopTab={targetShopTab}
        style={style}
      />
    </Analytics>
  );
}
