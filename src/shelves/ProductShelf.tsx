import { useState } from 'react';
import { Analytics } from '../analytics/Analytics';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../analytics/vocabulary';
import { WithProductImpressionAnalytics } from '../analytics/WithProductImpressionAnalytics';
import { ProductCard } from '../catalog/ProductCard';
import type { ProductRecord } from '../catalog/ProductRecord';
import { PRODUCT_SHELF_TYPES } from '../config/constants';
import { WINDOW } from '../config/WINDOW';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { getViewAll } from './parts/getViewAll';
import type { RendererProps } from './RendererProps';
import { SHELF_CARD, SHELF_ROW } from './parts/SHELF_CARD';
import { useNewDealsDot } from './parts/useNewDealsDot';
import { Shelf } from './Shelf';

const Frame = WithProductImpressionAnalytics(Shelf<ProductRecord>, PRODUCT_EVENTS.VIEWED);

/** A row of product tiles. */
export function ProductShelf({ shelf, targetShopTab, preventAnalytics, style }: RendererProps) {
  const [hasNews, markViewed] = useNewDealsDot(shelf);
  // Most shelves are never scrolled: until then only the tiles in view are mounted.
  const [isScrolled, setIsScrolled] = useState(false);
  const viewAll = getViewAll(shelf, targetShopTab);
  return (
    <Analytics source={PRODUCT_SOURCES.SHELF}>
      <Frame
        title={shelf.name}
        accessibilityLabel={format(TEXT.SHELF_HEADER_PRODUCTS_ARIA, shelf.name ?? '')}
        icon={shelf.type === PRODUCT_SHELF_TYPES.NEW_DEALS_THIS_WEEK ? 'fire' : undefined}
        showIndicator={hasNews}
        viewAllPressed={
          viewAll &&
          (() => {
            markViewed();
            viewAll();
          })
        }
        data={shelf.items as ProductRecord[]}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <ProductCard
            product={item}
            style={SHELF_CARD}
            onPressCallback={markViewed}
            onIncrementCallback={markViewed}
          />
        )}
        contentContainerStyle={SHELF_ROW}
        getItemLayout={placeOf}
        initialNumToRender={Math.ceil(WINDOW.WIDTH / SHELF_CARD.width)}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={70}
        windowSize={isScrolled ? 3 : 1}
        onScroll={() => {
          setIsScrolled(true);
          markViewed();
        }}
        preventAnalytics={preventAnalytics}
        style={style}
      />
    </Analytics>
  );
}

const keyOf = ({ key }: ProductRecord) => String(key);
const placeOf = (_: unknown, index: number) => ({
  index,
  length: SHELF_CARD.width,
  offset: SHELF_ROW.paddingHorizontal + index * SHELF_CARD.width,
});
