/*
 * Puts a hero header above a row of category links. The header and the row's "view all" share one
 * handler, which tracks a click and opens the promotion of the shelf. A link opens a search
 * narrowed to its own category and is tracked by its place in the row. Without a picture in the
 * metadata the shelf draws nothing at all.
 */
import { use } from 'react';
import { View } from 'react-native';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { PRODUCT_SOURCES, PROMOTION_EVENTS } from '../../analytics/vocabulary';
import { openSearchToPromo, openSearchToQuery } from '../../catalog/openSearch';
import { queryBuilder } from '../../catalog/queryBuilder';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { keyOfLink, LINK_SIZE, type ShelfLink } from '../parts/ShelfLink';
import { ShelfPicture } from '../parts/ShelfPicture';
import { useTrackLinkPress } from '../parts/useTrackLinkPress';
import type { RendererProps } from '../RendererProps';
import { Shelf } from '../Shelf';
import { CENTRED_ROW } from '../SHELF_ROWS';
import { buildLandingPagePromotionAnalytics } from './buildLandingPagePromotionAnalytics';
import { HeroHeader } from './HeroHeader';

/** A large picture above a row of categories. */
export function HeroCategoriesShelf({ shelf, preventAnalytics, style }: RendererProps) {
  const getScope = use(AnalyticsContext);
  const trackLinkPress = useTrackLinkPress();
  const { image_url, category_id, name } = shelf.metadata ?? {};
  // Stands below the hooks, which must run in the same order on each render. From here on
  // `image_url` is known to be a string.
  if (!image_url) return null;

  // The click is tracked even when there is no category to open. The shared builder leaves
  // `shelf_index` out, so it is added from the scope.
  const viewAll = () => {
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, {
      ...buildLandingPagePromotionAnalytics(shelf),
      shelf_index: getScope().shelf_index,
    });
    if (category_id) openSearchToPromo({ category_id, display_name: name });
  };
  // Shared by views and clicks; a click adds the picture as `creative`.
  const describe = (category: ShelfLink, index: number) => ({
    shelf_index: getScope().shelf_index,
    promotion_location: PRODUCT_SOURCES.SEASONAL,
    grid_index: index,
    promotion_id: category.id,
    name: category.name,
  });
  // One press leaves two records, the promotion click and whatever `trackLinkPress` sends. The
  // category goes into the query twice, by id and name as the promotion and whole as the category.
  const open = (category: ShelfLink, index: number) => {
    const query = queryBuilder().setPromo(category.id, category.name).setCategory(category).value();
    openSearchToQuery({ query });
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, {
      ...describe(category, index),
      creative: category.image_url,
    });
    trackLinkPress(category, index);
  };
  return (
    <View style={style}>
      <HeroHeader shelf={shelf} url={image_url} onPress={viewAll} />
      <Shelf
        data={shelf.items as ShelfLink[]}
        keyExtractor={keyOfLink}
        renderItem={({ item, index }) => (
          <CategoryLink category={item} onPress={() => open(item, index)} />
        )}
        viewAllPressed={viewAll}
        onItemImpression={({ item, index }) =>
          AnalyticsService.track(PROMOTION_EVENTS.VIEWED, describe(item, index))
        }
        preventAnalytics={preventAnalytics}
        contentContainerStyle={CENTRED_ROW}
      />
    </View>
  );
}

/**
 * A component of its own so that each link can call `useOneShot`, which a plain `renderItem`
 * callback may not do. The picture is larger than the coloured place behind it: were LINK_SIZE 80,
 * the touchable would be 104 wide, the place 80 and the picture 120, which leaves 20 over on
 * either side once it is centred.
 */
const CategoryLink = ({ category, onPress }: { category: ShelfLink; onPress: () => void }) => (
  <Touchable onPress={useOneShot(onPress)} style={[cls('aic mr1 br2'), { width: 1.3 * LINK_SIZE }]}>
    <View style={[cls('aic jcc br5 bg-ORANGE_LIGHT'), { width: LINK_SIZE, height: LINK_SIZE }]}>
      <View pointerEvents="none" style={{ width: 1.5 * LINK_SIZE, height: 1.5 * LINK_SIZE }}>
        <ShelfPicture url={category.image_url} />
      </View>
    </View>
    <Text style={cls('mt2 tc f_b3 GREY_9')}>{category.name}</Text>
  </Touchable>
);
