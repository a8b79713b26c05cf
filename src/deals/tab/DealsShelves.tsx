import type { ReactElement } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES, SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { TILE } from '../../catalog/TILE';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { WIDE_COLUMN } from '../../components/page/PageContext';
import { PageFlatList } from '../../components/page/PageFlatList';
import { cls } from '../../components/theme/classes';
import { WINDOW } from '../../config/WINDOW';
import { PebwinShelf } from '../../shelves/PebwinShelf';
import { useShelfImpressions } from '../../shelves/useShelfImpressions';

const List = WithImpressions(PageFlatList);

interface DealsShelvesProps {
  shelves: ShelfRecord[];
  /** Stands where there is no shelf. It lies in the same list, so that the header above stays as it is. */
  whenEmpty: ReactElement;
}

export function DealsShelves({ shelves, whenEmpty }: DealsShelvesProps) {
  const [viewed, onItemImpression] = useShelfImpressions(SCREEN_LOCATIONS.SAVINGS);
  return (
    <List
      testID="deals-shelves"
      data={shelves}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Analytics shelf_location={PRODUCT_SOURCES.SAVINGS} shelf_index={index}>
          <PebwinShelf
            shelf={item}
            preventAnalytics={!viewed[index]}
            style={cls(index === 0 && !item.name ? 'mt2' : 'mt2 pt3')}
          />
        </Analytics>
      )}
      onItemImpression={onItemImpression}
      ListEmptyComponent={whenEmpty}
      initialNumToRender={Math.max(2, Math.floor(WINDOW.HEIGHT / TILE.USUAL_HEIGHT))}
      maxToRenderPerBatch={1}
      updateCellsBatchingPeriod={70}
      windowSize={3}
      contentContainerStyle={[WIDE_COLUMN, cls('pb4')]}
    />
  );
}

const keyOf = ({ name }: ShelfRecord, index: number) => `${name}${index}`;
