import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { COUPON_EVENTS } from '../../analytics/vocabulary';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PillButton } from '../../components/buttons/PillButton';
import { Icon } from '../../components/icons/Icon';
import { ICONS } from '../../components/icons/ICONS';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { useIsScreenReaderOn } from '../../platform/accessibility';
import { TEXT } from '../../text/TEXT';
import { buildCouponAnalytics } from '../buildCouponAnalytics';
import type { CouponRecord } from '../CouponRecord';
import { clipCouponAction } from '../couponsActions';
import { getIsClipPending } from '../couponsSelectors';
import { useClipAnimation } from './useClipAnimation';

interface CouponPillProps {
  coupon: CouponRecord;
  /** Nobody clips what they could not read: the pill then opens the whole text. */
  descriptionCut: boolean;
}

/** The one button of a card: it clips the coupon, and then leads to its products, where these are known. */
export function CouponPill({ coupon, descriptionCut }: CouponPillProps) {
  const { coupon_id } = coupon;
  const dispatch = useDispatch();
  const isPending = useSelector(getIsClipPending(coupon_id));
  const isReaderOn = useIsScreenReaderOn();
  const { start, showsTick, buttonStyle, tickStyle } = useClipAnimation(isPending);
  // The pill changes while it is out of sight, however quick the server is.
  const isClipped = coupon.isClipped && !showsTick;

  const press = () => {
    if (isPending || showsTick) return;
    if (isClipped) {
      NavigationService.push('MixAndMatchPage', { coupon_id });
      AnalyticsService.track(
        COUPON_EVENTS.COUPON_MODAL_MIX_AND_MATCH_CLICKED,
        buildCouponAnalytics({ coupon }),
      );
    } else if (descriptionCut) NavigationService.push('CouponClippingModal', { coupon_id });
    else {
      dispatch(clipCouponAction({ coupon_id }));
      if (!isReaderOn) start();
    }
  };
  const look = isClipped
    ? lookOfClipped(coupon)
    : { text: descriptionCut ? TEXT.VIEW : TEXT.CLIP, type: BUTTON_VARIANTS.COUPON };

  return (
    <View>
      <Animated.View style={buttonStyle}>
        <PillButton {...look} aria-busy={isPending} style={PILL} onPress={press} />
      </Animated.View>
      <Animated.View pointerEvents="none" style={[cls('absolute-fill aic jcc'), tickStyle]}>
        <Icon name={ICONS.CHECK} size={24} color="PROMO_ORANGE" />
      </Animated.View>
    </View>
  );
}
const lookOfClipped = ({ items_upc12, isCompleted }: CouponRecord) =>
  items_upc12?.length
    ? { text: TEXT.SHOP, type: isCompleted ? BUTTON_VARIANTS.TERTIARY : BUTTON_VARIANTS.PRIMARY }
    : { text: TEXT.CLIPPED, type: BUTTON_VARIANTS.COUPON_SECONDARY, disabled: true };

/** As wide as its longest word, so that the text beside it keeps its lines. */
const PILL = { minWidth: 68 };
