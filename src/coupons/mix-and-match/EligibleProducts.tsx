/*
 * Lists a coupon's products in a grid, under a header that holds either the coupon's summary or a
 * message box. The products are split by promotion first, and that split decides both the list and
 * the header. Products that come into view are reported through `reportSeen`.
 */
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import { nameEvent } from '../../analytics/nameEvent';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { NoResults } from '../../catalog/NoResults';
import { WithProductGrid } from '../../catalog/WithProductGrid';
import { MessageBox } from '../../components/feedback/MessageBox';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { COLUMN_WIDTH } from '../../components/page/PageContext';
import { PageFlatList } from '../../components/page/PageFlatList';
import { cls } from '../../components/theme/classes';
import type { ProductRecord } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';
import type { CouponRecord } from '../CouponRecord';
import { isKnownCoupon } from '../couponsSelectors';
import { CouponSummary } from './CouponSummary';

/**
 * Both wrappers are applied once, at module level. A component made during a render would be a new
 * type each time, and React would mount the list afresh.
 */
const List = WithImpressions(PageFlatList);
const Grid = WithProductGrid(List<ProductRecord>);

interface EligibleProductsProps {
  /**
   * May lack fields, so the summary shows only once `isKnownCoupon` has accepted it.
   */
  coupon: Partial<CouponRecord>;
  products: ProductRecord[];
}

/** A coupon does not count for products in a promotion: those show only where there are no others. */
export function EligibleProducts({ coupon, products }: EligibleProductsProps) {
  // Of three products with one in a promotion, the other two show. With all three in a promotion
  // nothing is left here, and the full list is used instead.
  const plain = products.filter(({ promotion }) => !promotion);
  // The length check keeps an empty list out of this case: `plain` is empty there too, but the
  // header stays the coupon's and `NoResults` fills the grid.
  const areAllPromoted = products.length > 0 && plain.length === 0;
  return (
    <Analytics source={PRODUCT_SOURCES.MIX_AND_MATCH} coupon={coupon}>
      <Grid
        data={areAllPromoted ? products : plain}
        ListHeaderComponent={
          <View style={[cls('gutter-h'), ABOVE_GRID]}>
            {areAllPromoted ? (
              <MessageBox text={TEXT.MIX_AND_MATCH_PROMO_BANNER} />
            ) : (
              isKnownCoupon(coupon) && <CouponSummary coupon={coupon} />
            )}
          </View>
        }
        ListEmptyComponent={NoResults}
        onItemImpression={reportSeen}
      />
    </Analytics>
  );
}
/**
 * Read only when the component renders, by which time the module has loaded, so it may stand below
 * its use.
 */
const ABOVE_GRID = { maxWidth: COLUMN_WIDTH, marginTop: 20, marginBottom: 10 };

const reportSeen = ({ item }: { item: ProductRecord }) =>
  AnalyticsService.track(
    nameEvent(PRODUCT_EVENTS.VIEWED, PRODUCT_SOURCES.SEARCH),
    buildBaseProductAnalytics(item),
  );
