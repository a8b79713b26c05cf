/*
 * Shows the offers whose type is listed in PROMOTION_TYPES, and outside a stack adds an invitation
 * to refer friends if the server sent none. An item passes through PromoListItem, which draws the
 * referral card itself and leaves the other types to getPromoCard. Views and clicks go through one
 * event hook, so both carry the same place, index and promotion fields.
 */
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AnalyticsContext } from '../../analytics/AnalyticsContext';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import type { EventName } from '../../analytics/EventName';
import { PROMOTION_EVENTS } from '../../analytics/vocabulary';
import { cls } from '../../components/theme/classes';
import { MARKETING_PROMOTION_DESIGN_TYPES, PROMOTION_TYPES } from '../../config/constants';
import { ReferralCard } from '../../membership/ReferralCard';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { buildMarketingPromotionAnalytics } from '../../promotions/buildMarketingPromotionAnalytics';
import type { RendererProps } from '../RendererProps';
import { Shelf } from '../Shelf';
import { CARD_ROW } from '../SHELF_ROWS';
import { usePromoWidthStyle } from '../usePromoWidthStyle';
import { FreeDeliveryPromoCard } from './FreeDeliveryPromoCard';
import { NextOrderDiscountCard } from './NextOrderDiscountCard';

/**
 * Widened to strings so that `includes` can be asked about a type that is not in the list.
 */
const KINDS: string[] = Object.values(PROMOTION_TYPES);
/**
 * It has a type and nothing else, so its key in the list is that type.
 */
const INVITATION = { type: PROMOTION_TYPES.REFERRAL } as PromotionRecord;

/** The customer's own offers. A carousel always has the invitation to refer friends. */
export function MarketingPromotionsShelf({ shelf, style }: RendererProps) {
  // Filtered before anything is counted: a stack of one known and one unknown offer is laid out as
  // a single one.
  const offers = (shelf.items as PromotionRecord[]).filter(({ type }) => KINDS.includes(type));
  const isStack = shelf.metadata?.design_type === MARKETING_PROMOTION_DESIGN_TYPES.STACK;
  const isSinglePromo = isStack && offers.length === 1;
  const width = usePromoWidthStyle({ isSmallPromo: true, isSinglePromo });
  const trackViewed = useOfferEvent(PROMOTION_EVENTS.VIEWED);
  // Stands below the hooks, which must run at every render, and above the invitation, which is
  // thus never shown alone.
  if (!offers.length) return null;

  // A referral among the offers keeps its own place, and no second one is added.
  const invites = offers.some(({ type }) => type === PROMOTION_TYPES.REFERRAL);
  return (
    <Shelf
      title={shelf.name}
      data={isStack || invites ? offers : [...offers, INVITATION]}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <PromoListItem promotion={item} index={index} style={width} isStack={isStack} />
      )}
      onItemImpression={({ item, index }) => trackViewed(item, index)}
      contentContainerStyle={[CARD_ROW, cls('pr2')]}
      initialNumToRender={8}
      maxToRenderPerBatch={4}
      updateCellsBatchingPeriod={70}
      windowSize={9}
      style={style}
    />
  );
}

/**
 * An id of 0 is still used as the key. Offers without an id are told apart by type alone.
 */
const keyOf = ({ promotion_id, type }: PromotionRecord) => String(promotion_id ?? type);

/** Of all that is declared around the shelf, these events name only the place. */
function useOfferEvent(event: EventName) {
  // Only the getter is taken at render. It is called when the event is sent, so the location is
  // the one declared at that moment. The promotion's fields are spread last and win over the two
  // above if a name is shared.
  const getScope = use(AnalyticsContext);
  return (promotion: PromotionRecord, index: number) =>
    AnalyticsService.track(event, {
      promotion_location: getScope().shelf_location,
      grid_index: index,
      ...buildMarketingPromotionAnalytics(promotion),
    });
}

interface PromoListItemProps {
  promotion: PromotionRecord;
  index: number;
  style: StyleProp<ViewStyle>;
  isStack: boolean;
}
function PromoListItem({ promotion, index, style, isStack }: PromoListItemProps) {
  // Called before the early return for referrals, so that the order of hooks does not depend on
  // the type.
  const trackClicked = useOfferEvent(PROMOTION_EVENTS.CLICKED);
  const box = [cls('mt1 mr2'), style];
  // The referral card gets no press handler from here, so this component sends no click event for
  // it.
  if (promotion.type === PROMOTION_TYPES.REFERRAL) return <ReferralCard style={box} />;
  const card = getPromoCard(promotion, () => trackClicked(promotion, index), isStack);
  // The box has margins, so it is left out when there is no card to put in it.
  return card && <View style={box}>{card}</View>;
}

/**
 * Only the discount card is told of the stack; the free delivery card looks the same in both
 * designs.
 */
function getPromoCard(promotion: PromotionRecord, onPress: () => void, isStack: boolean) {
  switch (promotion.type) {
    case PROMOTION_TYPES.NEXT_ORDER_DISCOUNT:
      return <NextOrderDiscountCard promotion={promotion} isStack={isStack} onPress={onPress} />;
    case PROMOTION_TYPES.DELIVERY_FEE_MEMBER:
    case PROMOTION_TYPES.DELIVERY_FEE_NON_MEMBER:
      return <FreeDeliveryPromoCard promotion={promotion} onPress={onPress} />;
    default:
      return null;
  }
}
