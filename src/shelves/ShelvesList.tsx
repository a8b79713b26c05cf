import { useState } from 'react';
import { SCREEN_LOCATIONS } from '../analytics/vocabulary';
import type { ShelfRecord } from '../catalog/ShelfRecord';
import { TILE } from '../catalog/TILE';
import { WithImpressions } from '../components/lists/WithImpressions';
import { PageFlatList } from '../components/page/PageFlatList';
import { cls } from '../components/theme/classes';
import { WINDOW } from '../config/WINDOW';
import { ListedShelf, seenShelves } from './ListedShelf';
import type { RendererProps } from './RendererProps';
import { trackShelfViewed } from './useShelfImpressions';

const List = WithImpressions(PageFlatList);
const GAP = cls('pt3');

interface ShelvesListProps extends Partial<Parameters<typeof List<ShelfRecord>>[0]> {
  shelves: ShelfRecord[];
  /** What events call the page. */
  location?: string;
  /** What the events from inside a shelf call it, where that differs. */
  locationInShelf?: string;
  shelfStyle?: RendererProps['style'];
  firstShelfStyle?: RendererProps['style'];
  /** What events call the first shelf, where rows above it count too. */
  firstIndex?: number;
  isLandingPage?: boolean;
  targetShopTab?: boolean;
}

/** A page of shelves, which counts those that are seen. Other properties go to the list. */
export function ShelvesList({
  shelves,
  location = SCREEN_LOCATIONS.SEARCH,
  locationInShelf = location,
  shelfStyle = GAP,
  firstShelfStyle = shelfStyle,
  firstIndex = 0,
  isLandingPage,
  targetShopTab,
  ...list
}: ShelvesListProps) {
  const [seen] = useState(seenShelves);
  return (
    <List
      data={shelves}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <ListedShelf
          shelf={item}
          place={index}
          seen={seen}
          location={locationInShelf}
          index={firstIndex + index}
          isLandingPage={isLandingPage}
          targetShopTab={targetShopTab}
          style={index === 0 ? firstShelfStyle : shelfStyle}
        />
      )}
      onItemImpression={({ item, index }) => {
        seen.add(index);
        trackShelfViewed(location, item, firstIndex + index);
      }}
      initialNumToRender={Math.max(2, Math.floor(WINDOW.HEIGHT / TILE.USUAL_HEIGHT))}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={70}
      windowSize={3}
      {...list}
    />
  );
}

const keyOf = ({ name }: ShelfRecord, index: number) => `${name}${index}`;
