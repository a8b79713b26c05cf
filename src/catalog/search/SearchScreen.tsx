import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { use, useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Analytics } from '../../analytics/Analytics';
import { useActionTrace } from '../../analytics/useActionTrace';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { useMount } from '../../components/hooks/useMount';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { cls } from '../../components/theme/classes';
import { ACTION_TRACING } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes } from '../../navigation/routes';
import { useAndroidSoftInputOnNavigation } from '../../platform/softInput';
import { getPromoByCategoryId } from '../../promotions/promotionsSelectors';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { AutoCompleteHeader } from '../AutoCompleteHeader';
import { ReportedSearches } from '../grid/useSearchGridImpressionHandler';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import { getSearchBarCount } from '../request/searchBarCount';
import { ProgressiveRevealContext, WithProgressiveReveal } from '../reveal/WithProgressiveReveal';
import { useSearch } from '../useSearch';
import { SearchResults } from './SearchResults';
import { SearchResultsSkeleton } from './SearchResultsSkeleton';
import { useShownQuery } from './useShownQuery';

function Search() {
  const navigation = useNavigation();
  const { name, params } = useRoute<RouteProp<Routes, 'SearchScreen'>>();
  const { store } = useGroceryStore();
  const { hideShelf } = use(ProgressiveRevealContext);
  const { query, isEnabled, runInPlace, text, setText } = useShownQuery(params);
  const search = useSearch(query, { enabled: isEnabled });
  const { isLoading, isError, retry, activeFilters } = search;
  const promotion = useSelector(getPromoByCategoryId(query.promotion_category_id));
  const progressoPromotion = promotion?.thresholds ? promotion : undefined;
  const searchCount = useSearchBarCount();
  const [reported] = useState(() => new Set<string>());
  const shown = JSON.stringify([search.store_location_id, query]);
  // A link may bring another query or store. "Often bought with" belongs to a row of the former results.
  useEffect(() => hideShelf(), [params?.query, search.store_location_id, hideShelf]);
  useAndroidSoftInputOnNavigation();
  useActionTrace(ACTION_TRACING.PRODUCT_SEARCH_ACTION, {
    startCondition: isLoading,
    stopCondition: !isLoading,
  });

  const goBack = () => navigation.goBack();
  const fresh = queryBuilder().setActiveDeals(!!query.active_deals).setFeatured(!!query.featured);
  /** The field names what these results belong to. */
  const putBack = () => setText(query.query);
  const submit = (next: SearchQuery) => {
    if (!isEnabled) return runInPlace(next);
    navigation.dispatch(StackActions.push(name, { query: next }));
    putBack();
  };
  const showFilters = () => {
    // Its filters are those of a search: it runs, and lies behind them.
    if (!isEnabled) runInPlace(query);
    NavigationService.push('SearchFilterActionSheet', {
      query,
      prevCategory: params?.prevCategory,
      goBack,
      setQuery: (next) => {
        hideShelf();
        runInPlace(next);
      },
    });
  };

  return (
    <Analytics source={PRODUCT_SOURCES.SEARCH} search_term={query.query}>
      <Page isWide>
        <PageHeader>
          <AutoCompleteHeader
            query={text}
            textChanged={setText}
            submit={() => submit(fresh.setTerm(text).value(true))}
            submitSuggestion={(picked, index) =>
              submit(fresh.setAutocomplete(picked, index).value(true))
            }
            progressoPromotion={progressoPromotion}
            label={TEXT.SEARCH_ARIA}
            placeholder={params?.placeholder ?? format(TEXT.SEARCH, store.name ?? '')}
            hasBackButton
            goBack={goBack}
            onCancel={isEnabled ? putBack : goBack}
            activeFilterCount={activeFilters.length}
            onShowFilters={showFilters}
            style={cls('mt2')}
          />
        </PageHeader>
        <View style={cls('flx-i')}>
          {!isEnabled || isLoading ? (
            <SearchResultsSkeleton />
          ) : isError ? (
            <PageRetryBox onRetry={retry} />
          ) : (
            <ReportedSearches value={{ search: shown, reported }}>
              <SearchResults
                // At another store nothing is where it was.
                key={search.store_location_id}
                search={search}
                query={query}
                progressoPromotion={progressoPromotion}
                searchCount={searchCount}
                emptyStateType={params?.emptyStateType}
                onChangeQuery={runInPlace}
              />
            </ReportedSearches>
          )}
        </View>
      </Page>
    </Analytics>
  );
}

/** One search of products: in the Shop tab, above the tabs, among the deals, or for an open order. */
export const SearchScreen = WithProgressiveReveal(Search);

/** As it was when the screen opened; 0 until that is known. */
function useSearchBarCount() {
  const [count, setCount] = useState(0);
  useMount(() => void getSearchBarCount().then(setCount, NOOP));
  return count;
}
