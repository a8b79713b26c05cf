/*
 * Puts a hero header above a row of products, with one handler for both "view all" controls.
 * Impressions of the products serve as the sign that the hero was seen: the first reports the
 * hero, and later ones send nothing.
 */
import { useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { PROMOTION_EVENTS } from '../../analytics/vocabulary';
import { openSearchToPromo } from '../../catalog/openSearch';
import { normalizeProduct } from '../../products/normalizeProduct';
import { ProductRow } from '../parts/ProductRow';
import { shelfCardIn } from '../parts/SHELF_CARD';
import type { RendererProps } from '../RendererProps';
import { buildLandingPagePromotionAnalytics } from './buildLandingPagePromotionAnalytics';
import { HeroHeader } from './HeroHeader';

/** A large picture above a row of products. */
export function HeroProductsShelf({ shelf, preventAnalytics, style }: RendererProps) {
  const card = shelfCardIn(useWindowDimensions().width);
  // A ref outlasts renders and causes none when it is set, so the hero is reported once for as
  // long as the shelf stays mounted.
  const isReported = useRef(false);
  const { image_url, id, tag_line } = shelf.metadata ?? {};
  if (!image_url) return null;

  // The index is 1 on purpose, wherever the shelf stands.
  const hero = { ...buildLandingPagePromotionAnalytics(shelf), shelf_index: 1 };
  // Sends the same `hero` fields as the view does, and does so even when there is no id to open.
  const viewAll = () => {
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, hero);
    if (id) openSearchToPromo({ category_id: id, display_name: tag_line });
  };
  return (
    <View style={style}>
      <HeroHeader shelf={shelf} url={image_url} onPress={viewAll} />
      <ProductRow
        data={(shelf.items as object[]).map(normalizeProduct)}
        card={card}
        viewAllPressed={viewAll}
        onItemImpression={() => {
          if (!isReported.current) AnalyticsService.track(PROMOTION_EVENTS.VIEWED, hero);
          isReported.current = true;
        }}
        preventAnalytics={preventAnalytics}
      />
    </View>
  );
}
