/*
 * Lists promotions down the page, reports their impressions and opens the products of the one that
 * is pressed. A card can be pressed in two places, on a touchable that fills it and on a text
 * button above that, and both end in the same `open`. Views and clicks are described by one
 * helper, so their events carry the same fields.
 */
import { View } from 'react-native';
import { buildFeaturedPromotionAnalytics } from '../../analytics/buildFeaturedPromotionAnalytics';
import { useTrack } from '../../analytics/useTrack';
import { PRODUCT_SOURCES, PROMOTION_EVENTS, SHELF_EVENTS } from '../../analytics/vocabulary';
import { TextButton } from '../../components/buttons/TextButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { NestedList } from '../../components/lists/NestedList';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { CoverImage } from '../../components/pictures/CoverImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { format } from '../../text/format';
import { formatStatementsForA11y } from '../../text/formatStatementsForA11y';
import { TEXT } from '../../text/TEXT';
import type { RendererProps } from '../RendererProps';
import { openProductsOf, pictureOf } from './featuredPromotions';

/**
 * Adds the numeric `id` that the list keys are made of. The cast of `shelf.items` to this type
 * checks nothing at run time.
 */
type Jumbo = PromotionRecord & { id: number };
/**
 * Wrapped once for the module. Done inside the component, it would give a new component type on
 * each render, and React would mount the whole list afresh.
 */
const List = WithImpressions(NestedList);
const PICTURE_HEIGHT = isTablet ? 280 : 190;

/** Promotions as wide as the page, one below the other. */
export function JumboPromotionsShelf({ shelf, style }: RendererProps) {
  const track = useTrack();
  return (
    <View
      role="group"
      aria-label={format(TEXT.SHELF_HEADER_PROMOTIONS_ARIA, shelf.name ?? '')}
      style={style}
    >
      <List
        data={shelf.items as Jumbo[]}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <JumboCard promotion={item} index={index} />}
        onItemImpression={({ item, index }) =>
          track(PROMOTION_EVENTS.VIEWED, describe(item, index))
        }
        initialNumToRender={7}
        maxToRenderPerBatch={5}
        updateCellsBatchingPeriod={70}
        windowSize={13}
      />
    </View>
  );
}

const keyOf = ({ id }: Jumbo) => String(id);
/**
 * The built fields are spread last, so they win should one of them share a name with the location
 * or the index.
 */
const describe = (promotion: Jumbo, index: number) => ({
  promotion_location: PRODUCT_SOURCES.SEASONAL,
  grid_index: index,
  ...buildFeaturedPromotionAnalytics(promotion),
});

function JumboCard({ promotion, index }: { promotion: Jumbo; index: number }) {
  const track = useTrack();
  const { display_name, display_description } = promotion;
  const url = pictureOf(promotion);
  const open = () => {
    track(PROMOTION_EVENTS.CLICKED, describe(promotion, index));
    openProductsOf(promotion);
  };
  // Sends an event of its own and then goes through `open`, so a press on the card's surface
  // leaves two events before the search opens.
  const pressCard = useOneShot(() => {
    track(SHELF_EVENTS.SHELF_VIEW_ALL_CLICKED);
    open();
  });
  // The order of the layers matters. The touchable comes first and fills the card, and the rest
  // lies over it: `box-none` lets presses on the row through while the button keeps its own, and
  // `none` lets through those on the words and the picture. The words are hidden from screen
  // readers because the touchable's label already says them.
  return (
    <View style={cls('mh3 mv2 br2 layer_1')}>
      <Touchable
        aria-label={formatStatementsForA11y([display_name, display_description])}
        onPress={pressCard}
        style={cls('absolute-fill br2')}
      />
      <View pointerEvents="box-none" style={cls('flx-row aic gutter')}>
        <View aria-hidden pointerEvents="none" style={cls('flx-i')}>
          <Text style={cls('f_t1 GREY_9')}>{display_name}</Text>
          <Text style={cls('f_b2 GREY_6')}>{display_description}</Text>
        </View>
        <TextButton text={TEXT.SHELF_VIEW_ALL} onPress={open} style={cls('ml3')} />
      </View>
      {!!url && (
        <View pointerEvents="none" style={[cls('ovh bg-OATMEAL'), BOTTOM_CORNERS]}>
          <CoverImage source={{ uri: url }} style={{ height: PICTURE_HEIGHT }} />
        </View>
      )}
    </View>
  );
}
const BOTTOM_CORNERS = { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 };
