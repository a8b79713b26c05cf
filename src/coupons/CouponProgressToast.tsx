/*
 * Words a coupon's progress for a toast, announces it and draws a bar under it if the coupon asks
 * for one. A completed coupon without `hasAnimated` also gets an animation, and an effect files
 * that in the store for the given basket. The haptic goes by completion alone, so it comes even
 * where the celebration was shown before.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { ProgressBar } from '../components/progress-bar/ProgressBar';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { COLORS } from '../components/theme/colors';
import { useToastAnnouncement } from '../components/toast/toastSpeech';
import { celebration } from '../images/celebration';
import { Animation } from '../platform/Animation';
import { HAPTIC_TYPE } from '../platform/HAPTIC_TYPE';
import { triggerHaptic } from '../platform/haptics';
import { format } from '../text/format';
import { TEXT } from '../text/TEXT';
import { type Basket, isOrder } from './Basket';
import type { CouponRecord } from './CouponRecord';
import { setCouponHasAnimated } from './couponsActions';
import { getDetailTitle } from './normalizeCoupon';

/** How much a coupon still needs, or that it applies now, which is celebrated once. */
export function CouponProgressToast({ coupon, basket }: { coupon: CouponRecord; basket: Basket }) {
  const { coupon_id, isCompleted, savings } = coupon;
  const dispatch = useDispatch();
  const celebrates = isCompleted && !coupon.hasAnimated;
  // With 5 needed and 3 there, the text asks for 2 more. For a completed coupon the title depends
  // on the basket: a cart passes true to `getDetailTitle`, an order false.
  const text = isCompleted
    ? getDetailTitle(coupon, !isOrder(basket))
    : format(TEXT.ADD_X_MORE, coupon.applied_product_quantity - coupon.active, savings);

  // An effect, because drawing must not change the store.
  useEffect(() => {
    if (celebrates) dispatch(setCouponHasAnimated({ coupon_id }, basket));
  }, [celebrates, coupon_id, basket, dispatch]);
  // Not at mounting alone: the toast that says "applied" often takes the place of the one before.
  useEffect(() => {
    // With `coupon_id` among the dependencies, one completed coupon that follows another is felt
    // too, though `isCompleted` stays true.
    if (isCompleted) triggerHaptic(HAPTIC_TYPE.IMPACT_MEDIUM);
  }, [isCompleted, coupon_id]);
  useToastAnnouncement(`Notification: ${text}`);

  return (
    <>
      <View style={cls(celebrates ? 'flx-i flx-row aic pl2' : 'flx-i flx-row aic pl3')}>
        {celebrates && (
          <Animation key={coupon_id} source={celebration} duration={3500} style={ANIMATION} />
        )}
        <Text style={cls('flx-i f_c2 WHITE')}>{text}</Text>
      </View>
      {coupon.showProgressBar && (
        <ProgressBar
          attached
          value={coupon.completion_percent}
          startColor={COLORS.ORANGE}
          endColor={COLORS.RED}
          backgroundColor={COLORS.GREY_3}
          style={cls('absolute left-0 right-0 bottom-0')}
        />
      )}
    </>
  );
}
const ANIMATION = { width: 60, height: 60, marginVertical: -2, marginRight: 4 };
