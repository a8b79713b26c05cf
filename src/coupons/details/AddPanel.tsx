/*
 * Renders what a clipped coupon offers next: a button that puts the missing quantity in the cart,
 * and a link to its other products. How much is missing and how the button looks and acts come
 * from `useCouponShortfall`; the panel adds the cart's busy state and the layout. Both events it
 * reports share one `analytics` object, built anew at each render from the coupon and the product.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { nameEvent } from '../../analytics/nameEvent';
import { COUPON_EVENTS } from '../../analytics/vocabulary';
import { useIsUpdating } from '../../cart/useIsUpdating';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { TextButton } from '../../components/buttons/TextButton';
import { useIsWide } from '../../components/layout/useIsWide';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { ProductRecord } from '../../products/ProductRecord';
import { getCurrentContext } from '../../shopping/contextSelectors';
import { buildCouponAnalytics } from '../buildCouponAnalytics';
import type { NamedCoupon } from '../CouponRecord';
import { useCouponShortfall } from '../useCouponShortfall';

/** Adds what a clipped coupon still needs, or leads to its other products. */
export function AddPanel({ coupon, product }: { coupon: NamedCoupon; product: ProductRecord }) {
  const { coupon_id, items_upc12, seeMoreLinkText } = coupon;
  const context = useSelector(getCurrentContext);
  const isWide = useIsWide();
  const isUpdating = useIsUpdating();
  const analytics = buildCouponAnalytics({ coupon, product });
  // The hook gets the tracking as a callback and decides when an add counts. A press that only
  // opens the color and size picker must report nothing.
  const { missing, button } = useCouponShortfall(coupon, product, () =>
    AnalyticsService.track(nameEvent(COUPON_EVENTS.COUPON_MODAL_ADDED, context), analytics),
  );

  const openProducts = () => {
    AnalyticsService.track(COUPON_EVENTS.COUPON_MODAL_MIX_AND_MATCH_CLICKED, analytics);
    NavigationService.push('MixAndMatchPage', { coupon_id, rootProductId: product.id });
  };
  // `isInProgress` stands after the spread, so it wins over a value in `button`. With 0 missing
  // the button stays but takes no press, until the counts change. The `!!` turns a length of 0 or
  // an empty text into false, which React Native can skip; a bare 0 or string outside a `Text` is
  // an error.
  return (
    <View style={isWide && SIDE_BY_SIDE}>
      {button && (
        <PrimaryButton
          {...button}
          isInProgress={isUpdating || missing === 0}
          style={isWide && cls('wp50')}
        />
      )}
      {!!items_upc12?.length && !!seeMoreLinkText && (
        <TextButton
          text={seeMoreLinkText}
          textProps={{ style: cls('f_bt1') }}
          style={cls(isWide ? 'mr4' : 'asc mt3')}
          onPress={openProducts}
        />
      )}
    </View>
  );
}
/**
 * Reversed, so the add button, first in the code, stands at the right end of a wide row.
 */
const SIDE_BY_SIDE = { flexDirection: 'row-reverse', alignItems: 'center' } as const;
