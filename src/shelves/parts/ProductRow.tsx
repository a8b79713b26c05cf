import { type ComponentProps, useState } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { WithProductImpressionAnalytics } from '../../analytics/WithProductImpressionAnalytics';
import { ProductCard } from '../../catalog/ProductCard';
import { WINDOW } from '../../config/WINDOW';
import type { ProductRecord } from '../../products/ProductRecord';
import { Shelf } from '../Shelf';
import { SHELF_CARD, SHELF_ROW } from './SHELF_CARD';

const Frame = WithProductImpressionAnalytics(Shelf<ProductRecord>, PRODUCT_EVENTS.VIEWED);

interface ProductRowProps extends Omit<ComponentProps<typeof Frame>, 'renderItem'> {
  card?: typeof SHELF_CARD;
  /** The customer scrolls the row, opens a product or adds one. */
  onUse?: () => void;
}

/** Tiles of one width in the frame of a shelf, which places them without measuring. */
export function ProductRow({ card = SHELF_CARD, onUse, ...frame }: ProductRowProps) {
  // Most shelves are never scrolled: until then only the tiles in view are mounted.
  const [isScrolled, setIsScrolled] = useState(false);
  return (
    <Analytics source={PRODUCT_SOURCES.SHELF}>
      <Frame
        {...frame}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <ProductCard
            product={item}
            style={card}
            onPressCallback={onUse}
            onIncrementCallback={onUse}
          />
        )}
        contentContainerStyle={SHELF_ROW}
        getItemLayout={(_, index) => ({
          index,
          length: card.width,
          offset: SHELF_ROW.paddingHorizontal + index * card.width,
        })}
        initialNumToRender={Math.ceil(WINDOW.WIDTH / card.width)}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={70}
        windowSize={isScrolled ? 3 : 1}
        onScroll={() => {
          setIsScrolled(true);
          onUse?.();
        }}
      />
    </Analytics>
  );
}

const keyOf = ({ key }: ProductRecord) => String(key);
