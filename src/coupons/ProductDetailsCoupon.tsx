/*
 * Draws the coupon block of a product: title, links, one action and, if the coupon asks for it, a
 * progress bar. `CouponAction` calls back for clipping, which is tracked and then dispatched. No
 * coupon state is kept here, so the block changes when a new `coupon` comes in. The title ties the
 * parts together: it is shown, names the bar, goes into both events and takes the focus when the
 * pill leaves.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { PROMOTION_EVENTS } from '../analytics/vocabulary';
import { setFocus } from '../components/accessibility/setFocus';
import { ProgressBar } from '../components/progress-bar/ProgressBar';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { COLORS } from '../components/theme/colors';
import type { ProductRecord } from '../products/ProductRecord';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { buildCouponPromoAnalytics } from './buildCouponPromoAnalytics';
import type { CouponRecord } from './CouponRecord';
import { clipCouponAction } from './couponsActions';
import { getIsClipPending } from './couponsSelectors';
import { getDetailTitle } from './normalizeCoupon';
import { CouponAction } from './product/CouponAction';
import { CouponLinks } from './product/CouponLinks';

interface ProductDetailsCouponProps {
  coupon: CouponRecord;
  /** As it was opened. What is added is the variation chosen in the `VariationsContext`. */
  product: ProductRecord;
  style?: StyleProp<ViewStyle>;
}

/** A product's coupon, from clipping it to having earned it. It shows what the wallet holds. */
export function ProductDetailsCoupon({ coupon, product, style }: ProductDetailsCouponProps) {
  const { coupon_id, isClipped, showProgressBar } = coupon;
  const dispatch = useDispatch();
  // Kept in the store by coupon id, so a clip begun on a card of the same coupon holds this one
  // back too.
  const isClipPending = useSelector(getIsClipPending(coupon_id));
  // The second argument is true for a cart and false for an order, as in `CouponProgressToast`.
  const title = getDetailTitle(coupon, !useSelector(getIsCurrentContextOrder));
  // Where the focus goes once the pill is gone, as the element that held it no longer exists.
  const titleBox = useRef<View>(null);

  const isFocused = useIsFocused();
  // Runs again when the screen regains focus or the title changes, so a title that moves on with
  // the progress counts as a new view. Out of focus nothing is tracked.
  useEffect(() => {
    if (isFocused)
      AnalyticsService.track(
        PROMOTION_EVENTS.VIEWED,
        buildCouponPromoAnalytics({ coupon_id, title }),
      );
  }, [isFocused, coupon_id, title]);

  const clip = () => {
    // A second press before the answer would otherwise track and dispatch once more.
    if (isClipPending) return;
    // Spread last into the event, so it adds the place to the fixed fields.
    const overrides = { promotion_location: 'pdp' } as const;
    AnalyticsService.track(
      PROMOTION_EVENTS.CLICKED,
      buildCouponPromoAnalytics({ coupon_id, title, overrides }),
    );
    dispatch(clipCouponAction(coupon));
  };

  // Made once and put in one of two places: beside the action without a bar, under the whole row
  // with one.
  const links = <CouponLinks coupon={coupon} product={product} />;
  return (
    <View style={[cls('br2 ovh'), cls(isClipped ? 'bg-GREY_1' : 'ba bd b--ORANGE_6'), style]}>
      <View style={[cls('mh3'), CONTENT, showProgressBar && cls('mb2')]}>
        <View style={[cls('flx-row aic'), ROW]}>
          <View style={[cls('flx-i'), { gap: 4 }]}>
            <View ref={titleBox} accessible>
              <Text style={cls('f_c2 ORANGE_6')}>{title}</Text>
            </View>
            {!isClipped && !!coupon.description && (
              <Text style={cls('f_b3 GREY_6')}>{coupon.description}</Text>
            )}
            {!showProgressBar && links}
          </View>
          <CouponAction
            {...{ coupon, product }}
            onClip={clip}
            onPillGone={() => setFocus(titleBox)}
          />
        </View>
        {/* On a phone the pill that adds leaves no room for both links beside it. */}
        {showProgressBar && links}
      </View>
      {showProgressBar && (
        <ProgressBar
          attached
          label={title}
          value={coupon.completion_percent}
          startColor={COLORS.ORANGE}
          endColor={COLORS.RED}
        />
      )}
    </View>
  );
}
const CONTENT = { marginTop: 12, marginBottom: 12, gap: 4 };
/** As high as its action, so that nothing jumps while there is none. */
const ROW = { columnGap: 8, minHeight: 28 };
