/*
 * Shows one of four panels for a coupon: clip, confirmation, add or applied. `choosePanel` derives
 * the wanted panel from the coupon, the pending clip and a local flag, and `usePanelChange` says
 * which one is on screen meanwhile. A press dispatches the clip, whose pending state brings the
 * confirmation at once; a timer then drops the flag and lets the next panel in. The two can differ
 * during a fade, so rendering goes by `panel.shown` and decisions go by `wanted`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { COUPON_EVENTS } from '../../analytics/vocabulary';
import { setFocus } from '../../components/accessibility/setFocus';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { useIsWide } from '../../components/layout/useIsWide';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { getIsCurrentContextOrder } from '../../shopping/contextSelectors';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { buildCouponAnalytics } from '../buildCouponAnalytics';
import type { NamedCoupon } from '../CouponRecord';
import { clipCouponAction } from '../couponsActions';
import { getIsClipPending } from '../couponsSelectors';
import { AddPanel } from './AddPanel';
import { ClipButton } from './ClipButton';
import { ClippedConfirmation, CONFIRMATION_MS } from './ClippedConfirmation';
import { usePanelChange } from './usePanelChange';

interface AnimatedCouponButtonsProps {
  coupon: NamedCoupon;
  product: ProductRecord;
  style?: StyleProp<ViewStyle>;
}

/** Leads from clipping a coupon over adding what it needs to what it takes off. */
export function AnimatedCouponButtons({ coupon, product, style }: AnimatedCouponButtonsProps) {
  const dispatch = useDispatch();
  const where = useSelector(getIsCurrentContextOrder) ? TEXT.TO_YOUR_ORDER : TEXT.AT_CHECKOUT;
  const half = useIsWide() && cls('wp50 asfe');
  const clipPending = useSelector(getIsClipPending(coupon.coupon_id));
  // Only the first value counts: a coupon that is already clipped when the panel mounts starts
  // with false and goes past the confirmation.
  const [showClippedText, setShowClippedText] = useState(!coupon.isClipped);

  const wanted = choosePanel(coupon, { clipPending, showClippedText });
  const panel = usePanelChange(wanted, { isAtOnce: wanted === 'confirmation' });
  // If the clip fails within the 400 ms, `wanted` changes back to 'clip' and the cleanup stops the
  // timer, so the flag stays true for the next try.
  useEffect(() => {
    if (wanted !== 'confirmation') return undefined;
    const timer = setTimeout(() => setShowClippedText(false), CONFIRMATION_MS);
    return () => clearTimeout(timer);
  }, [wanted]);

  // The button that was pressed goes with its panel, and would take the focus with it.
  const box = useRef<View>(null);
  const isFocused = useIsFocused();
  // Runs when the shown panel changes. The check on `former` skips the first run, where no panel
  // was replaced, and `isFocused` keeps a screen in the background from taking the focus.
  useEffectWithPrevious(
    (former) => {
      if (former && isFocused) setFocus(box);
    },
    [panel.shown],
  );

  // While it fades out, the clip button can still be pressed although another panel is wanted; the
  // first check stops that. Without a `coupon_id` there is nothing to clip, so neither the event
  // nor the request goes out.
  const clip = () => {
    if (wanted !== 'clip' || !coupon.coupon_id) return;
    const analytics = buildCouponAnalytics({ coupon, product });
    AnalyticsService.track(COUPON_EVENTS.COUPON_MODAL_CLIPPED, analytics);
    dispatch(clipCouponAction(coupon));
  };
  return (
    <View ref={box} style={style}>
      <Animated.View style={panel.style}>
        {panel.shown === 'clip' && <ClipButton style={half} onPress={clip} />}
        {panel.shown === 'add' && <AddPanel coupon={coupon} product={product} />}
        {(panel.shown === 'confirmation' || panel.shown === 'applied') && (
          <View accessible style={[cls('flx-row aic jcc ph3 br2 bg-GREY_1'), BOX, half]}>
            {panel.shown === 'confirmation' ? (
              <ClippedConfirmation />
            ) : (
              <Text style={cls('f_bt1 ORANGE_6 tc')}>
                {format(TEXT.APPLIED, coupon.savings ?? '', where)}
              </Text>
            )}
          </View>
        )}
      </Animated.View>
    </View>
  );
}
/**
 * As high as the clip button, so the confirmation that replaces it at once doesn't make the row
 * jump.
 */
const BOX = { minHeight: 48 };

/**
 * The order of the checks matters. A pending clip counts as clipped, so the confirmation doesn't
 * wait for the server. If the clip fails, both `isClipped` and `clipPending` are false and the
 * first line brings the button back, whatever the flag says. After the confirmation, a completed
 * coupon gives 'applied' and another one 'add'.
 */
function choosePanel(
  { isClipped, isCompleted }: NamedCoupon,
  { clipPending, showClippedText }: { clipPending: boolean; showClippedText: boolean },
) {
  if (!isClipped && !clipPending) return 'clip';
  if (showClippedText) return 'confirmation';
  return isCompleted ? 'applied' : 'add';
}
