import { Analytics } from '../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../analytics/vocabulary';
import type { ShelfRecord } from '../catalog/ShelfRecord';
import { TILE } from '../catalog/TILE';
import { WithImpressions } from '../components/lists/WithImpressions';
import { PageFlatList } from '../components/page/PageFlatList';
import { cls } from '../components/theme/classes';
import { WINDOW } from '../config/WINDOW';
import { PebwinShelf } from './PebwinShelf';
import { useShelfImpressions } from './useShelfImpressions';

const List = WithImpressions(PageFlatList);
type ListProps = Partial<Parameters<typeof List<ShelfRecord>>[0]>;

/** A page of shelves, as a search may answer with. Other properties go to the list. */
export function ShelvesList({ shelves, ...list }: { shelves: ShelfRecord[] } & ListProps) {
  const [viewed, onItemImpression] = useShelfImpressions(SCREEN_LOCATIONS.SEARCH);
  return (
    <List
      data={shelves}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Analytics shelf_location={SCREEN_LOCATIONS.SEARCH} shelf_index={index}>
          <PebwinShelf shelf={item} preventAnalytics={!viewed[index]} style={cls('pt3')} />
        </Analytics>
      )}
      onItemImpression={onItemImpression}
      initialNumToRender={Math.max(2, Math.floor(WINDOW.HEIGHT / TILE.USUAL_HEIGHT))}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={70}
      windowSize={3}
      {...list}
    />
  );
}

const keyOf = ({ name }: ShelfRecord, index: number) => `${name}${index}`;
