/*
 * Draws a small pressable text for a coupon and, on a press, tracks a promotion click before it
 * opens the coupon's details. Its look follows the state of the coupon, which the caller hands in.
 * The event takes its place in the grid from the analytics context, which is asked at the press
 * and not while drawing.
 */
import { use } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { AnalyticsContext } from '../analytics/AnalyticsContext';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { PROMOTION_EVENTS } from '../analytics/vocabulary';
import { Touchable } from '../components/buttons/Touchable';
import { useOneShot } from '../components/hooks/useOneShot';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import type { ProductRecord } from '../products/ProductRecord';
import { buildCouponPromoAnalytics } from './buildCouponPromoAnalytics';
import type { CouponRecord } from './CouponRecord';
import { openCouponDetails } from './openCouponDetails';

interface CouponChipProps {
  /**
   * Takes two lines at most. The click event carries it as the promotion's title, while `label` is
   * what a screen reader says.
   */
  text: string;
  label: string;
  /**
   * Partial, so `isClipped` may be missing: the chip is then drawn dashed, and without an icon
   * even if `hasIcon` is true.
   */
  coupon: Partial<CouponRecord>;
  product?: ProductRecord;
  /** Once the coupon is clipped. */
  hasIcon: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}
/** Less than usual: the presses on the price and the name around it are the card's. */
const REACH = { top: 4, bottom: 4 };

/** A product's coupon: dashed like one on paper until it is clipped. */
export function CouponChip({ text, label, coupon, product, hasIcon, ...props }: CouponChipProps) {
  const { coupon_id, isClipped, isCompleted } = coupon;
  const getDeclared = use(AnalyticsContext);
  const open = useOneShot(() => {
    const { grid_index } = getDeclared();
    AnalyticsService.track(
      PROMOTION_EVENTS.CLICKED,
      buildCouponPromoAnalytics({ coupon_id, title: text, product: { grid_index } }),
    );
    // Without a product the click is still tracked, but nothing opens.
    if (product) openCouponDetails({ coupon, product });
  });
  return (
    <Touchable
      aria-label={label}
      disabled={props.disabled}
      hitSlop={REACH}
      onPress={open}
      style={[
        cls('flx-row aic asfs max-wp100 br1'),
        !isClipped && cls('ph1 ba bd b--ORANGE_6'),
        props.style,
      ]}
    >
      {isClipped && hasIcon && (
        <Icon
          name={isCompleted ? ICONS.CHECK : ICONS.SALE_ALT}
          color="PROMO_ORANGE"
          style={cls('mr1')}
        />
      )}
      <Text
        numberOfLines={2}
        style={[cls(isClipped ? 'f_c3 ORANGE_6' : 'f_bt3 ORANGE_6'), { flexShrink: 1 }]}
      >
        {text}
      </Text>
    </Touchable>
  );
}
