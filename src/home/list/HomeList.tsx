import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { Analytics } from '../../analytics/Analytics';
import { useActionTrace } from '../../analytics/useActionTrace';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import type { ListHandle } from '../../components/lists/FlatList';
import { ShiftingCell } from '../../components/lists/ShiftingCell';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { WIDE_COLUMN } from '../../components/page/PageContext';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { ACTION_TRACING, OTHER_SHELF_TYPES } from '../../config/constants';
import { PebwinShelf } from '../../shelves/PebwinShelf';
import { useShelfImpressions } from '../../shelves/useShelfImpressions';
import { HomeBanner } from '../banners/HomeBanner';
import { useHomeBanner } from '../banners/useHomeBanner';
import { QuickLinks } from '../quick-links/QuickLinks';
import { useHomeShelvesQuery } from '../useHomeShelvesQuery';
import { countFirstShelves, HOME_SHELF } from './HOME_SHELF';
import { HomeSkeleton } from './HomeSkeleton';
import { NextDeliveryWindow } from './NextDeliveryWindow';

const List = WithImpressions(PageFlatList);
const NO_SHELVES: ShelfRecord[] = [];
/** The window line and the quick links. */
const FIXED_ROWS = 2;

/**
 * The items of the list are the shelves alone, and all else is its head: a banner that comes late then changes
 * neither their keys nor which of them were seen. Events count the rows of the head all the same.
 */
export function HomeList() {
  const { data, isError, isFetching, refetch } = useHomeShelvesQuery();
  useActionTrace(ACTION_TRACING.HOME_SHELVES_ACTION_TRACING, {
    startCondition: isFetching,
    stopCondition: !isFetching,
  });
  const shelves = data?.homeShelves ?? NO_SHELVES;
  const isLoading = !data && !isError;
  const banner = useHomeBanner();
  const firstIndex = FIXED_ROWS + (banner ? 1 : 0);
  const [viewed, onItemImpression] = useShelfImpressions(
    SCREEN_LOCATIONS.HOME,
    undefined,
    firstIndex,
  );
  const list = useRef<ListHandle<ShelfRecord>>(null);
  return (
    <>
      <List
        ref={list}
        testID="home-list"
        ListHeaderComponent={
          <>
            <NextDeliveryWindow />
            {data && <QuickLinks quickLinks={data.quickLinks} />}
            {!isLoading && <HomeBanner banner={banner} isAboveHero={isHeroImage(shelves[0])} />}
          </>
        }
        ListEmptyComponent={
          isLoading ? <HomeSkeleton /> : data ? null : <PageRetryBox onRetry={refetch} />
        }
        data={shelves}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => (
          <HomeShelf shelf={item} index={firstIndex + index} isViewed={!!viewed[index]} />
        )}
        CellRendererComponent={ShiftingCell}
        onItemImpression={onItemImpression}
        contentContainerStyle={WIDE_COLUMN}
        initialNumToRender={countFirstShelves()}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={70}
        windowSize={3}
      />
      <ToTopByTab list={list} />
    </>
  );
}

const keyOf = ({ name }: ShelfRecord, place: number) => `${name}${place}`;
const isHeroImage = (shelf?: ShelfRecord) => shelf?.type === OTHER_SHELF_TYPES.HERO_IMAGE;

interface HomeShelfProps {
  shelf: ShelfRecord;
  index: number;
  isViewed: boolean;
}
const HomeShelf = ({ shelf, index, isViewed }: HomeShelfProps) => (
  <Analytics shelf_location={SCREEN_LOCATIONS.HOME} shelf_index={index}>
    <PebwinShelf shelf={shelf} preventAnalytics={!isViewed} targetShopTab style={HOME_SHELF} />
  </Analytics>
);

const NO_LIST = { current: null };
/** The press that brings Home to the front leaves the list where it was; only the next one scrolls it. */
function ToTopByTab({ list }: { list: RefObject<ListHandle<ShelfRecord> | null> }) {
  useScrollToTop(useIsFocused() ? list : NO_LIST);
  return null;
}
