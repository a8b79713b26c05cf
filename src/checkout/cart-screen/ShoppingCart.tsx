import { type ReactElement, use, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { PRODUCT_SOURCES, SCREEN_LOCATIONS, SHELF_EVENTS } from '../../analytics/vocabulary';
import { HorizontalProductCard } from '../../catalog/HorizontalProductCard';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { AccessibilityContext } from '../../components/accessibility/AccessibilityContext';
import { RowDivider } from '../../components/layout/RowDivider';
import type { SectionListHandle } from '../../components/lists/SectionList';
import { ShiftingCell } from '../../components/lists/ShiftingCell';
import { useRowFocus } from '../../components/lists/useRowFocus';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { PageSectionList } from '../../components/page/PageSectionList';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { PebwinShelf } from '../../shelves/PebwinShelf';
import { CartEnd } from './CartEnd';

const List = WithImpressions(PageSectionList);

type Row = ShelfRecord | { name: string } | { key: ProductRecord['key']; line: ProductRecord };
type Section = { key: string };
const CONTENT = { key: 'cart-content', data: [{ name: 'content' }] };
const LINES = 'cart-lines';

/** What scrolls: `children`, the cart's lines, then a section for each shelf. Each shelf is reported once, when it is seen. */
export function ShoppingCart({
  lines,
  isHealthyChoice,
  shelves = [],
  children,
}: {
  lines: ProductRecord[];
  isHealthyChoice: boolean;
  shelves?: ShelfRecord[];
  children: ReactElement;
}) {
  const [viewedShelves, setViewedShelves] = useState<string[]>([]);
  const list = useRef<SectionListHandle<Row, Section>>(null);
  const isEmpty = lines.length === 0;
  const { rowProps } = useRowFocus(lines.map(({ key }) => key));
  const { focus } = use(AccessibilityContext);
  // "Empty cart" lies far down, where the words about the empty cart would be out of sight, and takes the focus along.
  useEffect(() => {
    if (!isEmpty) return;
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
    focus();
  }, [isEmpty, focus]);

  function trackShelfImpression({ item, index }: { item: Row; index: number }) {
    if ('line' in item) return;
    setViewedShelves((before) => [...before, item.name]);
    AnalyticsService.track(SHELF_EVENTS.SHELF_VIEWED, {
      shelf_index: index,
      shelf_location: SCREEN_LOCATIONS.CART,
      shelf_name: item.name,
    });
  }
  function drawRow({ item, index }: { item: Row; index: number }) {
    if ('line' in item)
      return (
        <View {...rowProps(item.key)}>
          <Line product={item.line} isHealthyChoice={isHealthyChoice} />
        </View>
      );
    if (!('type' in item)) return children;
    return (
      <Analytics shelf_index={index} shelf_location={SCREEN_LOCATIONS.CART}>
        <PebwinShelf
          shelf={item}
          preventAnalytics={!viewedShelves.includes(item.name)}
          style={cls('pt3 pb1')}
        />
      </Analytics>
    );
  }

  return (
    <List<Row, Section>
      ref={list}
      sections={[
        CONTENT,
        { key: LINES, data: lines.map((line) => ({ key: line.key, line })) },
        ...shelves.map((shelf) => ({ key: shelf.name || '_', data: [shelf] })),
      ]}
      renderItem={drawRow}
      ItemSeparatorComponent={RowDivider}
      renderSectionFooter={({ section }) =>
        section.key === LINES && !isEmpty ? <CartEnd /> : null
      }
      CellRendererComponent={ShiftingCell}
      onItemImpression={trackShelfImpression}
      contentContainerStyle={cls('pb3')}
      initialNumToRender={12} // eight lines, and the ends of sections
      maxToRenderPerBatch={6}
      updateCellsBatchingPeriod={100}
      windowSize={6}
    />
  );
}

interface LineProps {
  product: ProductRecord;
  isHealthyChoice: boolean;
}
/** A component of its own, so that a change of the cart draws no line that is still the same. */
const Line = ({ product, isHealthyChoice }: LineProps) => (
  <Analytics source={PRODUCT_SOURCES.CART}>
    <HorizontalProductCard product={product} isHealthyChoiceCustomer={isHealthyChoice} />
  </Analytics>
);
