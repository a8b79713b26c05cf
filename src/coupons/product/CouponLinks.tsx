import { View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { COUPON_EVENTS } from '../../analytics/vocabulary';
import { TextButton } from '../../components/buttons/TextButton';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { ProductRecord } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';
import { buildCouponAnalytics } from '../buildCouponAnalytics';
import type { CouponRecord } from '../CouponRecord';

/** To the coupon's terms and, once it is clipped, to its other products. */
export function CouponLinks({ coupon, product }: { coupon: CouponRecord; product: ProductRecord }) {
  const { coupon_id, disclaimer, expiresAt } = coupon;
  const openTerms = () =>
    NavigationService.push('CouponTermsActionSheetOrModal', { disclaimer, expiresAt });
  const openProducts = () => {
    NavigationService.push('MixAndMatchPage', { coupon_id, rootProductId: product.id });
    AnalyticsService.track(
      COUPON_EVENTS.COUPON_MODAL_MIX_AND_MATCH_CLICKED,
      buildCouponAnalytics({ coupon, product }),
    );
  };
  return (
    <View style={[cls('flx-row flx-wrap aic'), { columnGap: 8, rowGap: 4 }]}>
      <TextButton text={TEXT.COUPON_TERMS_TOUCHABLE_TEXT} onPress={openTerms} />
      {coupon.isClipped && !!coupon.items_upc12?.length && (
        <>
          <VerticalDividerLine style={cls('bg-GREY_3')} />
          <TextButton text={coupon.seeMoreLinkText} onPress={openProducts} />
        </>
      )}
    </View>
  );
}
