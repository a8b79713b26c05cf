/*
 * Finds the route's coupon in the Redux store, searches for its products and shows one of three
 * bodies: a skeleton, the product grid or a retry box. The coupon's UPC codes feed the search, so
 * a change to them leads to another query. The header stays in all three cases, though its title
 * waits until loading is over.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SEARCH_EVENTS } from '../../analytics/vocabulary';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { useMount } from '../../components/hooks/useMount';
import { CollapsableSubHeader } from '../../components/page-header/CollapsableSubHeader';
import { HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { PageScrollView } from '../../components/page/PageScrollView';
import type { Routes } from '../../navigation/routes';
import { getIsCurrentContextOrder } from '../../shopping/contextSelectors';
import { TEXT } from '../../text/TEXT';
import { getCouponById } from '../couponsSelectors';
import { EligibleProducts } from './EligibleProducts';
import { MixAndMatchPageSkeleton } from './MixAndMatchPageSkeleton';
import { useUpcSearchQuery } from './useUpcSearchQuery';

/** The products that count for a coupon. */
export function MixAndMatchPage() {
  const navigation = useNavigation();
  // The fallback lets the page render when the route carries no params; both values are then
  // undefined.
  const { coupon_id, rootProductId } =
    useRoute<RouteProp<Routes, 'MixAndMatchPage'>>().params ?? {};
  const coupon = useSelector(getCouponById(coupon_id));
  const isOrderContext = useSelector(getIsCurrentContextOrder);
  // Both fields may be missing from the coupon found. The title then falls back to a general text,
  // and the search sends an empty list of codes.
  const { items_upc12, indicatorTitle = TEXT.COUPON } = coupon;
  const search = useUpcSearchQuery({ items_upc12, coupon_id, rootProductId });
  // `isPending` also covers a query that is disabled for want of a store, which neither fetches
  // nor has data. `isFetching` brings the skeleton back while loaded products are fetched again.
  const isLoading = search.isFetching || search.isPending;

  // Tracked once when the page mounts, so a retry does not report a second search.
  useMount(() =>
    AnalyticsService.track(SEARCH_EVENTS.PRODUCT_SEARCHED, {
      brands_applied: [],
      categories_applied: [],
      on_sale_applied: false,
      coupon_id,
    }),
  );
  // The order of the cases matters: data is checked before the retry box, so a refetch that fails
  // keeps the products loaded earlier, and the box is left for a search that has none.
  return (
    <Page isWide testID="mix-and-match">
      <PageHeader>
        <HeaderLeft>
          <HeaderBackButton onPress={() => navigation.goBack()} />
        </HeaderLeft>
        {!isLoading && <CollapsableSubHeader title={indicatorTitle} />}
        {!isOrderContext && <HeaderRightCartButton />}
      </PageHeader>
      {isLoading ? (
        <MixAndMatchPageSkeleton />
      ) : search.data ? (
        <EligibleProducts coupon={coupon} products={search.data.products} />
      ) : (
        <PageScrollView>
          <PageRetryBox onRetry={search.refetch} />
        </PageScrollView>
      )}
    </Page>
  );
}
