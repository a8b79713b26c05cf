import { type ReactElement, useEffect, useRef, useState } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SCREEN_LOCATIONS, SHELF_EVENTS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import type { SectionListHandle } from '../../components/lists/SectionList';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { PageSectionList } from '../../components/page/PageSectionList';
import { cls } from '../../components/theme/classes';
import { PebwinShelf } from '../../shelves/PebwinShelf';

const List = WithImpressions(PageSectionList);

type Row = ShelfRecord | { name: string };
type Section = { key: string };
const CONTENT = { key: 'cart-content', data: [{ name: 'content' }] };

/** What scrolls: the cart's content, then a section for each shelf. Each is reported once, when it is seen. */
export function ShoppingCart({
  shelves = [],
  isEmpty,
  children,
}: {
  shelves?: ShelfRecord[];
  isEmpty: boolean;
  children: ReactElement;
}) {
  const [viewedShelves, setViewedShelves] = useState<string[]>([]);
  const list = useRef<SectionListHandle<Row, Section>>(null);
  // "Empty cart" lies far down, where the words about the empty cart would be out of sight.
  useEffect(() => {
    if (isEmpty) list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
  }, [isEmpty]);

  function trackShelfImpression({ item: { name }, index }: { item: Row; index: number }) {
    setViewedShelves((before) => [...before, name]);
    AnalyticsService.track(SHELF_EVENTS.SHELF_VIEWED, {
      shelf_index: index,
      shelf_location: SCREEN_LOCATIONS.CART,
      shelf_name: name,
    });
  }

  return (
    <List<Row, Section>
      ref={list}
      sections={[CONTENT, ...shelves.map((shelf) => ({ key: shelf.name || '_', data: [shelf] }))]}
      renderItem={({ item, index }) =>
        'type' in item ? (
          <Analytics shelf_index={index} shelf_location={SCREEN_LOCATIONS.CART}>
            <PebwinShelf
              shelf={item}
              preventAnalytics={!viewedShelves.includes(item.name)}
              style={cls('pt3 pb1')}
            />
          </Analytics>
        ) : (
          children
        )
      }
      onItemImpression={trackShelfImpression}
      contentContainerStyle={cls('pb3')}
      initialNumToRender={9}
      maxToRenderPerBatch={6}
      updateCellsBatchingPeriod={100}
      windowSize={12}
    />
  );
}
