/*
 * Gives an OfferCard its fixed drawing; no progress is passed on, so the card has no bar.
 */
import { Svg } from '../../components/pictures/Svg';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { OfferCard } from './OfferCard';

export const FreeDeliveryPromoCard = (props: {
  promotion: PromotionRecord;
  onPress?: () => void;
}) => (
  <OfferCard {...props} picture={<Svg name="free_delivery" size={{ width: 72, height: 72 }} />} />
);
