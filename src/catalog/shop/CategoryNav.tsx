import { use } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { PagingTabs } from '../../components/paging-tabs/PagingTabs';
import { TabContext } from '../../components/paging-tabs/TabContext';
import type { Categories } from '../useCategoriesQuery';
import { CategoryList } from './CategoryList';
import type { SearchCategory } from './useTrackCategoryLink';

/** All categories, and beside them the featured ones. Only the header turns the page: fingers move the shelves. */
export function CategoryNav({
  categories,
  featuredCategories,
  searchCategory,
}: Categories & { searchCategory: SearchCategory }) {
  const { activeTab } = use(TabContext);
  return (
    <Analytics location={SCREEN_LOCATIONS.ORDER_SEARCH} navigation_name="sub_nav">
      <PagingTabs scrollEnabled={false}>
        <Analytics tab_name="all_categories" tab_index={0}>
          <CategoryList
            categories={categories}
            isCurrent={activeTab === 0}
            searchCategory={searchCategory}
          />
        </Analytics>
        {featuredCategories.length > 0 && (
          <Analytics tab_name="feature" tab_index={1}>
            <CategoryList
              tabName="featured"
              categories={featuredCategories}
              isCurrent={activeTab === 1}
              searchCategory={searchCategory}
            />
          </Analytics>
        )}
      </PagingTabs>
    </Analytics>
  );
}
