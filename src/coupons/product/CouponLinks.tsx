/*
 * Renders a row of one or two text buttons that lead on from a coupon shown with a product. The
 * first opens the terms; the second opens the page of matching products and reports the press. The
 * second needs UPC codes on the coupon, since that page searches by them.
 */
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
  // The product's id goes along so that the opened page can list this product first.
  const openProducts = () => {
    NavigationService.push('MixAndMatchPage', { coupon_id, rootProductId: product.id });
    AnalyticsService.track(
      COUPON_EVENTS.COUPON_MODAL_MIX_AND_MATCH_CLICKED,
      buildCouponAnalytics({ coupon, product }),
    );
  };
  // `!!` turns a length of 0 into `false`. React Native would otherwise try to render the number
  // outside a text and fail.
  return (
    <View style={[cls('flx-row flx-wrap aic ovh'), ROW]}>
      <TextButton text={TEXT.COUPON_TERMS_TOUCHABLE_TEXT} onPress={openTerms} />
      {coupon.isClipped && !!coupon.items_upc12?.length && (
        <View>
          <VerticalDividerLine style={[cls('absolute top-0 bottom-0 bg-GREY_3'), DIVIDER]} />
          <TextButton text={coupon.seeMoreLinkText} onPress={openProducts} />
        </View>
      )}
    </View>
  );
}

/** Where the second link begins a line, the divider before it lies outside and is cut off. */
const ROW = { columnGap: 17, rowGap: 4, margin: -6, padding: 6 };
/**
 * In a gap of 17, an offset of -9 lies about in the middle. At the start of a line the link stands
 * 6 inside the row's edge, so -9 ends up 3 beyond it.
 */
const DIVIDER = { left: -9 };
