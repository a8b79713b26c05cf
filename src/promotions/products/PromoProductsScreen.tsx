import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { WithProductImpressionAnalytics } from '../../analytics/WithProductImpressionAnalytics';
import { HeaderCartButton } from '../../cart/HeaderCartButton';
import { NoResults } from '../../catalog/NoResults';
import { ProductGridSkeleton } from '../../catalog/ProductGridSkeleton';
import { ProductPromoContext } from '../../catalog/ProductPromoContext';
import { WithProductGrid } from '../../catalog/WithProductGrid';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { HeaderLeft, HeaderRight } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { cls } from '../../components/theme/classes';
import { HEADER_HEIGHT } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import type { ProductRecord } from '../../products/ProductRecord';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { useLivePromotion } from '../progress/useLivePromotion';
import { fetchPromoProducts } from '../promotionsActions';
import {
  getPromoProducts,
  getPromoProductsAreLoading,
  getPromoProductsHaveFailed,
} from '../promotionsSelectors';
import { withZeroProgress } from '../withZeroProgress';
import { PromoProductsActionSheetHeader } from './PromoProductsActionSheetHeader';

const Grid = WithProductGrid(
  WithProductImpressionAnalytics(
    WithImpressions(PageFlatList)<ProductRecord>,
    PRODUCT_EVENTS.VIEWED,
  ),
);
const WITHOUT_LABELS = { hideProductCardPromoIndicator: true };

/** The products that count for an offer. It lies above the cart; `openPromoProductsActionSheet` loads and opens it. */
export function PromoProductsScreen() {
  const { promo, location } = useRoute<RouteProp<Routes, 'PromoProductsScreen'>>().params;
  const navigation = useNavigation();
  const promotion = useLivePromotion(promo, withZeroProgress(promo));
  const products = useSelector(getPromoProducts);
  const goBack = () => navigation.goBack();
  return (
    <Analytics
      source={PRODUCT_SOURCES.ACTION_SHEET}
      action_sheet_name="Promo Products Action Sheet"
      location={location}
    >
      <ProductPromoContext value={WITHOUT_LABELS}>
        <Page isWide>
          <PageHeader>
            <HeaderLeft>
              <HeaderBackButton onPress={goBack} />
            </HeaderLeft>
            <HeaderRight>
              <HeaderCartButton onPress={goBack} />
            </HeaderRight>
            <PromoProductsActionSheetHeader
              promotion={promotion}
              style={[cls('gutter-h pb3'), { marginTop: HEADER_HEIGHT }]}
            />
          </PageHeader>
          <Grid data={products} ListEmptyComponent={<NoProducts promo={promo} />} />
        </Page>
      </ProductPromoContext>
    </Analytics>
  );
}

function NoProducts({ promo }: { promo: PromotionRecord }) {
  const dispatch = useDispatch();
  const isLoading = useSelector(getPromoProductsAreLoading);
  const hasFailed = useSelector(getPromoProductsHaveFailed);
  if (isLoading) return <ProductGridSkeleton />;
  if (hasFailed) return <PageRetryBox onRetry={() => dispatch(fetchPromoProducts(promo))} />;
  return <NoResults />;
}
