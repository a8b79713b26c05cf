import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useActionTrace } from '../../analytics/useActionTrace';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import type { ListHandle } from '../../components/lists/FlatList';
import { ShiftingCell } from '../../components/lists/ShiftingCell';
import { WithImpressions } from '../../components/lists/WithImpressions';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { ACTION_TRACING, OTHER_SHELF_TYPES } from '../../config/constants';
import { useShelfImpressions } from '../../shelves/useShelfImpressions';
import { HomeBanner } from '../banners/HomeBanner';
import { useHomeBanner } from '../banners/useHomeBanner';
import { QuickLinks } from '../quick-links/QuickLinks';
import { useHomeShelvesQuery } from '../useHomeShelvesQuery';
import { countFirstShelves } from './HOME_SHELF';
import { HomeShelf, ViewedShelves } from './HomeShelf';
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
  const windowSize = useWindowSize(Boolean(data));
  const list = useRef<ListHandle<ShelfRecord>>(null);
  return (
    <ViewedShelves value={viewed}>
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
          <HomeShelf shelf={item} index={firstIndex + index} place={index} />
        )}
        CellRendererComponent={ShiftingCell}
        onItemImpression={onItemImpression}
        initialNumToRender={countFirstShelves()}
        maxToRenderPerBatch={1}
        updateCellsBatchingPeriod={70}
        windowSize={windowSize}
      />
      <ToTopByTab list={list} />
    </ViewedShelves>
  );
}

const keyOf = ({ name }: ShelfRecord, place: number) => `${name}${place}`;
const isHeroImage = (shelf?: ShelfRecord) => shelf?.type === OTHER_SHELF_TYPES.HERO_IMAGE;

const SETTLED_AFTER_MS = 1500;
/** In screens. Narrow while the app starts; then shelves are drawn further ahead, before a scroll has to wait for them. */
function useWindowSize(hasShelves: boolean) {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!hasShelves) return;
    const timer = setTimeout(() => setIsSettled(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasShelves]);
  return isSettled ? 6 : 3;
}

const NO_LIST = { current: null };
/** The press that brings Home to the front leaves the list where it was; only the next one scrolls it. */
function ToTopByTab({ list }: { list: RefObject<ListHandle<ShelfRecord> | null> }) {
  useScrollToTop(useIsFocused() ? list : NO_LIST);
  return null;
}
