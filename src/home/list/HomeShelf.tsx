import { createContext, use } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { PebwinShelf } from '../../shelves/PebwinShelf';
import { HOME_SHELF } from './HOME_SHELF';

/** The places of the shelves that were seen. Handed past the list, which would otherwise draw again in mid-scroll. */
export const ViewedShelves = createContext<Readonly<Record<number, true>>>({});

interface HomeShelfProps {
  shelf: ShelfRecord;
  /** Among the shelves. */
  place: number;
  /** Among all rows of the page, as events count. */
  index: number;
}

export function HomeShelf({ shelf, place, index }: HomeShelfProps) {
  const isViewed = use(ViewedShelves)[place] ?? false;
  return (
    <Analytics shelf_location={SCREEN_LOCATIONS.HOME} shelf_index={index}>
      <PebwinShelf shelf={shelf} preventAnalytics={!isViewed} targetShopTab style={HOME_SHELF} />
    </Analytics>
  );
}
