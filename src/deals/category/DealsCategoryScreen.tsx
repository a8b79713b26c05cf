import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_EVENTS, PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { WithProductImpressionAnalytics } from '../../analytics/WithProductImpressionAnalytics';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { NoResults } from '../../catalog/NoResults';
import { queryBuilder, type SearchQuery } from '../../catalog/queryBuilder';
import { useSearch } from '../../catalog/useSearch';
import { WithProductGrid } from '../../catalog/WithProductGrid';
import { FlatList } from '../../components/lists/FlatList';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { CollapsableSubHeader } from '../../components/page-header/CollapsableSubHeader';
import { HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import type { Routes } from '../../navigation/routes';
import type { ProductRecord } from '../../products/ProductRecord';
import { ShelvesList } from '../../shelves/ShelvesList';
import { TEXT } from '../../text/TEXT';
import { DealsPlaceholder } from '../DealsPlaceholder';

function gridOf(list: typeof FlatList) {
  const List = WithImpressions(list);
  return WithProductImpressionAnalytics(
    WithProductGrid(List<ProductRecord>),
    PRODUCT_EVENTS.VIEWED,
  );
}
const PageGrid = gridOf(PageFlatList);
const GridBelowShelves = gridOf(FlatList);

/** What is on sale in one category. */
export function DealsCategoryScreen() {
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteProp<Routes, 'DealsCategoryScreen'>>();
  const query = queryOf(params);
  return (
    <Page isWide testID="deals-category">
      <PageHeader>
        <HeaderLeft>
          <HeaderBackButton onPress={() => navigation.goBack()} />
        </HeaderLeft>
        <CollapsableSubHeader title={query.category_name || TEXT.SAVINGS_HEADER} />
        <HeaderRightCartButton />
      </PageHeader>
      <Analytics source={PRODUCT_SOURCES.SHELF} location={name}>
        <CategoryDeals query={query} />
      </Analytics>
    </Page>
  );
}

function queryOf(params?: Routes['DealsCategoryScreen']) {
  if (params && 'query' in params) return params.query;
  const category = { id: params?.category_id, name: params?.category_name };
  return queryBuilder().setCategory(category).setActiveDeals(true).value();
}

function CategoryDeals({ query }: { query: SearchQuery }) {
  const { shelves, products, isLoading, isError, retry } = useSearch(query);
  if (isLoading) return <DealsPlaceholder />;
  // A browser tells a list inside a list its true place only before any scrolling: both are drawn whole at once.
  if (shelves.length && products.length)
    return (
      <ShelvesList
        shelves={shelves}
        initialNumToRender={shelves.length}
        ListFooterComponent={
          <GridBelowShelves data={products} initialNumToRender={products.length} />
        }
      />
    );
  if (shelves.length) return <ShelvesList shelves={shelves} />;
  return (
    <PageGrid
      data={products}
      ListEmptyComponent={isError ? <PageRetryBox onRetry={retry} /> : NoResults}
    />
  );
}
