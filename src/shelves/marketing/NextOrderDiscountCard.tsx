import { useSelector } from 'react-redux';
import { Image } from '../../components/pictures/Image';
import picture from '../../images/order-promo-card.png';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { getPromoById } from '../../promotions/promotionsSelectors';
import { withZeroProgress } from '../../promotions/withZeroProgress';
import { format } from '../../text/format';
import { formatOffer } from '../../text/formatOffer';
import { TEXT } from '../../text/TEXT';
import { OfferCard } from './OfferCard';

interface NextOrderDiscountCardProps {
  promotion: PromotionRecord;
  isStack?: boolean;
  onPress?: () => void;
}

/** A discount on the order, with how far the cart is now: what the shelf's own copy says of that may be hours old. */
export function NextOrderDiscountCard({ isStack, onPress, ...props }: NextOrderDiscountCardProps) {
  const live = useSelector(getPromoById(props.promotion.promotion_id));
  const promotion = live ?? withZeroProgress(props.promotion);
  const goal = promotion.thresholds?.[0];
  const progress = goal?.progress ?? 0;
  const discount = formatOffer((goal?.effect ?? 0) / 100).slice(1); // the texts have the dollar sign
  const side = isStack ? 48 : 72;
  return (
    <OfferCard
      promotion={promotion}
      {...(progress >= 1 && {
        title: format(TEXT.ORDER_DISCOUNT_COMPLETED_TITLE, discount),
        description: format(TEXT.ORDER_DISCOUNT_COMPLETED_DESCRIPTION, discount),
      })}
      picture={<Image source={picture} style={{ width: side, height: side }} />}
      hasTile={isStack}
      progress={progress}
      onPress={onPress}
    />
  );
}
