import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ListHandle } from '../../components/lists/FlatList';
import { type ItemImpression, WithImpressions } from '../../components/lists/WithImpressions';
import { PageFlatList } from '../../components/page/PageFlatList';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { WINDOW } from '../../config/WINDOW';
import { useShelfImpressions } from '../../shelves/useShelfImpressions';
import { TEXT } from '../../text/TEXT';
import type { CategoryRecord } from '../CategoryRecord';
import { CategoryLink } from './CategoryLink';
import { CategoryRow, useCategoryColumns } from './CategoryRow';
import { type CategoryEntry, categoryRows, hasChildren } from './categoryRows';
import { CategoryShelf } from './CategoryShelf';
import { type SearchCategory, useTrackCategoryLink } from './useTrackCategoryLink';

const List = WithImpressions(PageFlatList);
const USUAL_SHELF_HEIGHT = 160;
const NO_LIST = { current: null };

interface CategoryListProps {
  categories: CategoryRecord[];
  /** The page beside the one that is shown reports nothing. */
  isCurrent: boolean;
  searchCategory: SearchCategory;
  tabName?: 'featured';
}

/** One page of categories: a shelf for each that has others in it, a row for each that has none. */
export function CategoryList({
  categories,
  isCurrent,
  searchCategory,
  tabName,
}: CategoryListProps) {
  const list = useRef<ListHandle<CategoryEntry[]>>(null);
  useScrollToTop(isCurrent ? list : NO_LIST);
  const [viewed, onShelfImpression] = useShelfImpressions(SCREEN_LOCATIONS.ORDER_SEARCH);
  const { trackViewed } = useTrackCategoryLink();
  const columns = useCategoryColumns();
  // Other columns make other rows of the same categories.
  const reported = useRef(new Set<string>());
  const report = ({ item: row }: ItemImpression<CategoryEntry[]>) => {
    for (const entry of row.filter((each) => !reported.current.has(keyOf(each)))) {
      const { category, index } = entry;
      reported.current.add(keyOf(entry));
      if (hasChildren(category)) onShelfImpression({ item: category, index });
      else trackViewed(category, { shelf_index: index, shelf_name: category.name });
    }
  };
  const firstOfMore = tabName ? -1 : categories.findIndex((category) => !hasChildren(category));

  const renderEntry = ({ category, index }: CategoryEntry) => (
    <Analytics key={category.id} shelf_index={index} shelf_name={category.name}>
      {hasChildren(category) ? (
        <CategoryShelf
          category={category}
          isOnCard={columns > 1}
          preventAnalytics={!isCurrent || !viewed[index]}
          searchCategory={searchCategory}
        />
      ) : (
        <CategoryLink category={category} isOnCard={columns > 1} searchCategory={searchCategory} />
      )}
    </Analytics>
  );
  const renderRow = ({ item: row, index }: { item: CategoryEntry[]; index: number }) => {
    const beginsMore = row[0]!.index === firstOfMore;
    return (
      <>
        {beginsMore && (
          <Heading level={2} style={[cls('gutter-h f_t2'), cls(columns > 1 ? 'pt4' : 'pt3 pb2')]}>
            {TEXT.CATEGORIES_MORE}
          </Heading>
        )}
        <CategoryRow columns={columns} follows={index > 0 && !beginsMore}>
          {row.map(renderEntry)}
        </CategoryRow>
      </>
    );
  };

  return (
    <List
      ref={list}
      testID={`category-list-${tabName ?? 'all'}`}
      data={categoryRows(categories, columns)}
      keyExtractor={keyOfRow}
      renderItem={renderRow}
      onItemImpression={report}
      preventAnalytics={!isCurrent}
      initialNumToRender={Math.ceil(WINDOW.HEIGHT / USUAL_SHELF_HEIGHT)}
      maxToRenderPerBatch={2}
      ListFooterComponent={<View style={cls('h4')} />}
    />
  );
}

const keyOf = ({ category: { name, id } }: CategoryEntry) => `${name}_${id}`;
const keyOfRow = (row: CategoryEntry[]) => row.map(keyOf).join();
