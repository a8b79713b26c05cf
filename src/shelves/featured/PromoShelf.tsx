/*
 * Fills a `Shelf` with promotions and, where they are small, puts up to two built-in cards in
 * front. Those cards are constants in the same array as the promotions, so keys, rendering and
 * impressions run over one list, and the callbacks tell them apart by identity. A pressed
 * promotion is tracked and opens its products; the pressed dietary card is tracked as a link and
 * opens the quiz. Events read the analytics scope at the moment they are sent.
 */
import { useRoute } from '@react-navigation/native';
import { use } from 'react';
import { useSelector } from 'react-redux';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildFeaturedPromotionAnalytics } from '../../analytics/buildFeaturedPromotionAnalytics';
import {
  GENERIC_EVENTS,
  PREFERENCES_VALUES,
  PROMOTION_EVENTS,
  SCREEN_LOCATIONS,
} from '../../analytics/vocabulary';
import { cls } from '../../components/theme/classes';
import { PROMOTION_SHELF_TYPES } from '../../config/constants';
import { VisaSmallPromoCard } from '../../membership/VisaSmallPromoCard';
import { NavigationService } from '../../navigation/NavigationService';
import { DietarySmallPromoCard } from '../../preferences/DietarySmallPromoCard';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import {
  getUseDietaryPreferencesHomeBanner,
  getVisaRewardsToggle,
} from '../../user/featureTogglesSelectors';
import { getIsAnonymousUser } from '../../user/userSelectors';
import type { RendererProps } from '../RendererProps';
import { Shelf } from '../Shelf';
import { CENTRED_ROW } from '../SHELF_ROWS';
import { FeaturedPromotion } from './FeaturedPromotion';
import { openProductsOf } from './featuredPromotions';

/**
 * Has just enough of a promotion's shape for `keyOf`. The shelf compares entries with `===`, so
 * the object itself must go into the list, as a copy would be drawn as an ordinary promotion.
 */
const DIETARY = {
  type: 'dietary-preferences',
  promotion_params: { id: 'dietary-preferences-small-promo' },
};
const VISA = { type: 'visa', promotion_params: { id: 'visa-small-promo' } };
/**
 * VISA needs no mention here, because its shape is the same as that of DIETARY.
 */
type Entry = PromotionRecord | typeof DIETARY;

/** A row of promotions, large or small. In front of small ones stand the app's own cards. */
export function PromoShelf({ shelf, isLandingPage, preventAnalytics, style }: RendererProps) {
  const getScope = use(AnalyticsContext);
  // Called for large shelves too, since hooks must run on each render; the result is used for
  // small ones alone.
  const ownCards = useOwnCards(getScope().shelf_location);
  const promotions = shelf.items as PromotionRecord[];
  const isSmall = shelf.type === PROMOTION_SHELF_TYPES.SMALL_PROMOTIONS;

  // The scope's `shelf_location` goes out as `promotion_location`, and is therefore taken out of
  // the rest first. The index counts along the whole row: behind both built-in cards the first
  // promotion has 2, not 0.
  const describePromotion = (entry: Entry, index: number) => {
    const { shelf_location, ...rest } = getScope();
    return {
      ...rest,
      promotion_location: shelf_location,
      grid_index: index,
      ...buildFeaturedPromotionAnalytics(entry),
    };
  };
  const describeQuiz = (index: number) => ({
    display_placement: PREFERENCES_VALUES.PROMOTION_SHELF,
    project_name: PREFERENCES_VALUES.DIETARY_PREFERENCES,
    location: getScope().shelf_location,
    column_index: index,
    link_name: PREFERENCES_VALUES.DIETARY_PREFERENCES,
  });
  const openPromotion = ({ promotion, index }: { promotion: PromotionRecord; index: number }) => {
    AnalyticsService.track(PROMOTION_EVENTS.CLICKED, describePromotion(promotion, index));
    openProductsOf(promotion);
  };
  const openQuiz = ({ index }: { index: number }) => {
    AnalyticsService.track(GENERIC_EVENTS.LINK_CLICKED, describeQuiz(index));
    NavigationService.navigate('DietaryPreferencesScreen', { isQuiz: true });
  };

  // A small shelf shows no title, yet its accessibility label still carries the name.
  return (
    <Shelf<Entry>
      title={isSmall ? undefined : shelf.name}
      accessibilityLabel={format(TEXT.SHELF_HEADER_PROMOTIONS_ARIA, shelf.name ?? '')}
      useLargeTitle={isLandingPage}
      data={isSmall ? [...ownCards, ...promotions] : promotions}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => {
        if (item === VISA) return <VisaSmallPromoCard />;
        if (item === DIETARY) return <DietarySmallPromoCard index={index} onPress={openQuiz} />;
        // Built-in cards don't count for `isSinglePromo`: one promotion behind the dietary card is
        // still a single one.
        return (
          <FeaturedPromotion
            promotion={item as PromotionRecord}
            index={index}
            type={shelf.type}
            isSinglePromo={promotions.length === 1}
            onPress={openPromotion}
          />
        );
      }}
      onItemImpression={({ item, index }) => {
        // Of the built-in cards only the dietary one is reported as a link. The Visa card takes
        // the other branch and is described as a promotion.
        if (item === DIETARY)
          AnalyticsService.track(GENERIC_EVENTS.LINK_VIEWED, describeQuiz(index));
        else AnalyticsService.track(PROMOTION_EVENTS.VIEWED, describePromotion(item, index));
      }}
      preventAnalytics={preventAnalytics}
      contentContainerStyle={[CENTRED_ROW, cls(isSmall ? 'pr2' : 'pr0')]}
      initialNumToRender={8}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={70}
      style={style}
    />
  );
}

const keyOf = ({ promotion_params }: Entry) => String(promotion_params.id);

/**
 * The quiz card needs its toggle, a customer who isn't anonymous, and the home page, known by
 * either the route or the scope's location. The Visa card needs its toggle alone. With both
 * toggles on, a guest at home gets [VISA], and a signed-in customer there gets [DIETARY, VISA].
 */
function useOwnCards(location: unknown) {
  const hasQuiz = useSelector(getUseDietaryPreferencesHomeBanner);
  const hasCardOffer = useSelector(getVisaRewardsToggle);
  const isGuest = useSelector(getIsAnonymousUser);
  const isHome = useRoute().name === 'Home' || location === SCREEN_LOCATIONS.HOME;
  return [...(hasQuiz && !isGuest && isHome ? [DIETARY] : []), ...(hasCardOffer ? [VISA] : [])];
}
