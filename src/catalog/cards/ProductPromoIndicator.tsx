import { useRoute } from '@react-navigation/native';
import { use } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { SCREEN_NAMES } from '../../config/constants';
import { CouponChip } from '../../coupons/CouponChip';
import type { CouponRecord } from '../../coupons/CouponRecord';
import type { ProductPromotion, ProductRecord } from '../../products/ProductRecord';
import { getPromoByCategoryId } from '../../promotions/promotionsSelectors';
import { getIsCurrentContextOrder } from '../../shopping/contextSelectors';
import type { RootState } from '../../state/rootReducer';
import { TEXT } from '../../text/TEXT';
import { ProductPromoContext } from '../ProductPromoContext';
import { choosePromoLine } from './choosePromoLine';

interface PromoIndicatorProps {
  promotion?: ProductPromotion;
  bogo?: boolean;
  coupon?: Partial<CouponRecord>;
  /** The coupon's chip opens its details with it. */
  product?: ProductRecord;
  /** The chip takes no press. */
  disabled?: boolean;
  /** Lies on a card, whose spoken label says the same and which takes the presses beside a chip. */
  isOnCard?: boolean;
  style?: StyleProp<ViewStyle>;
}
const CART_PAGES: string[] = [SCREEN_NAMES.SHOPPING_CART, SCREEN_NAMES.ORDER_DETAILS];
const NO_COUPON: Partial<CouponRecord> = {};

/** One orange line about a deal on a product, or nothing. */
export const ProductPromoIndicator = (props: PromoIndicatorProps) =>
  useProductPromoIndicator(props).indicator;

/** The line about a deal for a card, with what its spoken label says of the deals. */
export function useProductPromoIndicator(props: PromoIndicatorProps) {
  const { promotion, bogo, product, disabled, isOnCard = false, style } = props;
  const coupon = props.coupon ?? NO_COUPON;
  const { name: page } = useRoute();
  const isOnCartPage = CART_PAGES.includes(page);
  const isOrderContext = useSelector(getIsCurrentContextOrder);
  const { hideProductCardPromoIndicator } = use(ProductPromoContext);
  // How far a promotion is follows the cart, also while an order is open.
  const earned = useSelector((state: RootState) =>
    page === SCREEN_NAMES.SHOPPING_CART ? getEarnedEffect(state, promotion) : undefined,
  );
  const isPromotionHidden = isOrderContext || hideProductCardPromoIndicator;
  const { text, isCoupon } = choosePromoLine({
    promotionText: promotion?.category_name,
    isPromotionHidden,
    earned,
    bogo,
    coupon,
    quantity: product?.normalizedQuantity ?? 0,
    isOnCartPage,
  });

  if (isCoupon) {
    const couponAllyText = `${coupon.isClipped ? TEXT.CLIPPED : TEXT.UNCLIPPED} ${TEXT.COUPON} ${text}`;
    const chip = { text, coupon, product, disabled, style };
    return {
      indicator: <CouponChip {...chip} label={couponAllyText} hasIcon={!isOnCartPage} />,
      couponAllyText,
      isPromotionHidden,
    };
  }
  const indicator = text ? (
    <View aria-hidden={isOnCard} pointerEvents="none" style={[cls('flx-row aic'), style]}>
      {!isOnCartPage && <Icon name={ICONS.SALE_ALT} color="PROMO_ORANGE" style={cls('mr1')} />}
      {/* The last word says it all: "Buy 1, Get 1 Free", "Spend $25, get $5". */}
      <Text numberOfLines={2} style={cls('flx-i f_c3 PROMO_ORANGE')}>
        {text}
      </Text>
    </View>
  ) : null;
  return { indicator, couponAllyText: '', isPromotionHidden };
}

function getEarnedEffect(state: RootState, promotion?: ProductPromotion) {
  const goal = getPromoByCategoryId(promotion?.category_id)(state)?.thresholds?.[0];
  return goal && goal.progress >= 1 ? goal.effect_type : undefined;
}
