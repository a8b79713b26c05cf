import { useContext } from 'react';
import { View } from 'react-native';
import { AnalyticsContext } from '../analytics/AnalyticsContext';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { buildFeaturedPromotionAnalytics } from '../analytics/buildFeaturedPromotionAnalytics';
import type { EventName } from '../analytics/EventName';
import { PROMOTION_EVENTS } from '../analytics/vocabulary';
import { cls } from '../components/theme/classes';
import type { PromotionRecord } from '../products/PromotionRecord';
import type { RendererProps } from '../shelves/RendererProps';
import { Shelf } from '../shelves/Shelf';
import { usePromoWidthStyle } from '../shelves/usePromoWidthStyle';
import { LargePromoProgressCard } from './progress/LargePromoProgressCard';
import { useLivePromotion } from './progress/useLivePromotion';

type Item = PromotionRecord & { id: number };
interface Place {
  item: Item;
  index: number;
}

/** The offers under the cart, each with its progress. */
export function PromoProgressShelf({ shelf, preventAnalytics, style }: RendererProps) {
  const items = shelf.items as Item[];
  const width = usePromoWidthStyle({ isSmallPromo: true, isSinglePromo: items.length === 1 });
  const onItemImpression = usePromoViewedCallback();
  return (
    <Shelf
      title={shelf.name}
      data={items}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item, index }) => (
        <View
          style={[cls('mr3 pv1'), index === 0 && cls('ml3'), !!shelf.name && cls('mt2'), width]}
        >
          <ShelfCard item={item} index={index} />
        </View>
      )}
      onItemImpression={onItemImpression}
      preventAnalytics={preventAnalytics}
      windowSize={7}
      initialNumToRender={8}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={70}
      style={style}
    />
  );
}

function ShelfCard({ item, index }: Place) {
  const promotion = useLivePromotion(item);
  const onPress = usePromoCardOnPress(promotion, index);
  return <LargePromoProgressCard promotion={promotion} onPress={onPress} />;
}

function usePromoViewedCallback() {
  const track = useTrackPromotion(PROMOTION_EVENTS.VIEWED);
  return ({ item, index }: Place) => track(item, index);
}

function usePromoCardOnPress(promotion: PromotionRecord, index: number) {
  const track = useTrackPromotion(PROMOTION_EVENTS.CLICKED);
  return () => track(promotion, index);
}

function useTrackPromotion(event: EventName) {
  const getDeclared = useContext(AnalyticsContext);
  return (promotion: PromotionRecord, grid_index: number) => {
    const { shelf_location, ...declared } = getDeclared();
    AnalyticsService.track(event, {
      ...declared,
      promotion_location: shelf_location,
      grid_index,
      ...buildFeaturedPromotionAnalytics(promotion),
    });
  };
}
