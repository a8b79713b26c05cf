import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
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
  const list = useRef<ListHandle<CategoryRecord>>(null);
  useScrollToTop(isCurrent ? list : NO_LIST);
  const [viewed, onShelfImpression] = useShelfImpressions(SCREEN_LOCATIONS.ORDER_SEARCH);
  const { trackViewed } = useTrackCategoryLink();
  const report = ({ item, index }: ItemImpression<CategoryRecord>) => {
    if (hasChildren(item)) onShelfImpression({ item, index });
    else trackViewed(item, { shelf_index: index, shelf_name: item.name });
  };
  const firstOfMore = tabName ? -1 : categories.findIndex((category) => !hasChildren(category));

  return (
    <List
      ref={list}
      testID={`category-list-${tabName ?? 'all'}`}
      data={categories}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => (
        <Analytics shelf_index={index} shelf_name={item.name}>
          {index === firstOfMore ? (
            <Heading level={2} style={cls('gutter-h pt3 pb2 f_t2')}>
              {TEXT.CATEGORIES_MORE}
            </Heading>
          ) : (
            index > 0 && <VerticalDividerLine style={cls('mh3')} />
          )}
          {hasChildren(item) ? (
            <CategoryShelf
              category={item}
              preventAnalytics={!isCurrent || !viewed[index]}
              searchCategory={searchCategory}
            />
          ) : (
            <CategoryLink category={item} searchCategory={searchCategory} />
          )}
        </Analytics>
      )}
      onItemImpression={report}
      preventAnalytics={!isCurrent}
      initialNumToRender={Math.ceil(WINDOW.HEIGHT / USUAL_SHELF_HEIGHT)}
      maxToRenderPerBatch={2}
      ListFooterComponent={<View style={cls('h4')} />}
    />
  );
}

const keyOf = ({ name, id }: CategoryRecord) => `${name}_${id}`;
const hasChildren = ({ children }: CategoryRecord) => !!children?.length;
