import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { useComponentTrace } from '../../analytics/useComponentTrace';
import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Page } from '../../components/page/Page';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { TabContextProvider } from '../../components/paging-tabs/TabContext';
import { useAndroidBackHandler } from '../../components/screen/useAndroidBackHandler';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import type { Routes, SearchParams } from '../../navigation/routes';
import { useAndroidSoftInputOnNavigation } from '../../platform/softInput';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { AutoCompleteHeader } from '../AutoCompleteHeader';
import type { CategoryRecord } from '../CategoryRecord';
import { queryBuilder } from '../queryBuilder';
import { type Categories, useCategoriesQuery } from '../useCategoriesQuery';
import { CategoryNav } from './CategoryNav';
import { CategoryNavHeader } from './CategoryNavHeader';
import { CategoryNavSkeleton } from './CategoryNavSkeleton';

const NO_CATEGORIES: Categories = { categories: [], featuredCategories: [] };

/** The first screen of the Shop tab: the search field above the store's categories. */
export function CategorySubnavScreen() {
  useComponentTrace('CategorySubnavScreen');
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<Routes, 'CategorySubnavScreen'>>();
  const { store } = useGroceryStore();
  const { data = NO_CATEGORIES, isPending, isLoadingError, refetch } = useCategoriesQuery();
  const [text, setText] = useState(params?.query?.query ?? '');
  useAndroidSoftInputOnNavigation();
  useAndroidBackHandler(() => navigation.goBack());

  const search = (next: SearchParams) => {
    setText('');
    NavigationService.push('SearchScreen', next);
  };
  const searchCategory = (category: CategoryRecord) =>
    search({ query: queryBuilder().setCategory(category).value(), prevCategory: TEXT.CATEGORIES });

  return (
    <Analytics source={PRODUCT_SOURCES.SEARCH} search_term={text}>
      <TabContextProvider>
        <Page isWide>
          <PageHeader>
            <AutoCompleteHeader
              query={text}
              textChanged={setText}
              submit={() => search({ query: queryBuilder().setTerm(text).value(true) })}
              submitSuggestion={(picked, index) =>
                search({ query: queryBuilder().setAutocomplete(picked, index).value(true) })
              }
              onCancel={() => setText('')}
              label={TEXT.SEARCH_ARIA}
              placeholder={params?.placeholder ?? format(TEXT.SEARCH, store.name ?? '')}
              hideFilterIcon
              style={cls('mt2')}
            >
              {data.featuredCategories.length > 0 && <CategoryNavHeader />}
            </AutoCompleteHeader>
          </PageHeader>
          <View style={cls('flx-i')}>
            {isPending ? (
              <CategoryNavSkeleton />
            ) : isLoadingError ? (
              <PageRetryBox onRetry={refetch} />
            ) : (
              <CategoryNav {...data} searchCategory={searchCategory} />
            )}
          </View>
        </Page>
      </TabContextProvider>
    </Analytics>
  );
}
