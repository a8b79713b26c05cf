import { useEffect, useRef, useState } from 'react';
import { useActionTrace } from '../../analytics/useActionTrace';
import { SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import type { ListHandle } from '../../components/lists/FlatList';
import { ShiftingCell } from '../../components/lists/ShiftingCell';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { ErrorBoundary } from '../../components/screen/ErrorBoundary';
import { ACTION_TRACING, OTHER_SHELF_TYPES } from '../../config/constants';
import { ToTopByTab } from '../../navigation/ToTopByTab';
import { readMissing } from '../../net/queryClient';
import { Platform } from '../../platform/Platform';
import { ShelvesList } from '../../shelves/ShelvesList';
import { HomeBanner } from '../banners/HomeBanner';
import { useHomeBanner } from '../banners/useHomeBanner';
import { QuickLinks } from '../quick-links/QuickLinks';
import { useHomeShelvesQuery } from '../useHomeShelvesQuery';
import { countFirstShelves, HOME_SHELF } from './HOME_SHELF';
import { HomeSkeleton } from './HomeSkeleton';
import { NextDeliveryWindow } from './NextDeliveryWindow';

const NO_SHELVES: ShelfRecord[] = [];
/** The window line and the quick links. */
const FIXED_ROWS = 2;

/**
 * The items of the list are the shelves alone, and all else is its head: a banner that comes late then changes
 * neither their keys nor which of them were seen. Events count the rows of the head all the same.
 */
export function HomeList() {
  const { data, isError, isFetching } = useHomeShelvesQuery();
  useActionTrace(ACTION_TRACING.HOME_SHELVES_ACTION_TRACING, {
    startCondition: isFetching,
    stopCondition: !isFetching,
  });
  const shelves = data?.homeShelves ?? NO_SHELVES;
  const isLoading = !data && !isError;
  const banner = useHomeBanner();
  const firstIndex = FIXED_ROWS + (banner ? 1 : 0);
  const windowSize = useWindowSize(Boolean(data));
  const list = useRef<ListHandle<ShelfRecord>>(null);
  return (
    <>
      <ShelvesList
        ref={list}
        testID="home-list"
        ListHeaderComponent={
          <>
            <NextDeliveryWindow />
            <ErrorBoundary data={data}>
              {data && <QuickLinks quickLinks={data.quickLinks} />}
            </ErrorBoundary>
            <ErrorBoundary data={data}>
              {!isLoading && <HomeBanner banner={banner} isAboveHero={isHeroImage(shelves[0])} />}
            </ErrorBoundary>
          </>
        }
        ListEmptyComponent={
          isLoading ? <HomeSkeleton /> : data ? null : <PageRetryBox onRetry={readMissing} />
        }
        shelves={shelves}
        location={SCREEN_LOCATIONS.HOME}
        firstIndex={firstIndex}
        targetShopTab
        shelfStyle={HOME_SHELF}
        CellRendererComponent={ShiftingCell}
        initialNumToRender={countFirstShelves()}
        windowSize={windowSize}
      />
      <ToTopByTab list={list} />
    </>
  );
}

const isHeroImage = (shelf?: ShelfRecord) => shelf?.type === OTHER_SHELF_TYPES.HERO_IMAGE;

const SETTLED_AFTER_MS = 1500;
const SETTLED_WINDOW = Platform.OS === 'web' ? 21 : 6;
/**
 * In screens. Narrow while the app starts. Then, one by one, further shelves are drawn. A browser draws those of the
 * next ten screens, since each costs its scroll two or three frames, and loads their pictures when they come near.
 * Phones scroll whatever is being drawn, and would load the pictures at once.
 */
function useWindowSize(hasShelves: boolean) {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!hasShelves) return;
    const timer = setTimeout(() => setIsSettled(true), SETTLED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [hasShelves]);
  return isSettled ? SETTLED_WINDOW : 3;
}
