/*
 * Lists a store's coupons page by page under a row of category chips. `useCouponSearchQuery` holds
 * the coupons, the chosen category and the loading state; the page only passes presses on to it
 * and scrolls. The outer component keys the inner one by store, so another store means new state
 * and a new search. Going back and choosing a chip both change the search and return the list to
 * its top.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';
import { Spinner } from '../../components/feedback/Spinner';
import { useIsLandscape } from '../../components/layout/useIsLandscape';
import { useIsWide } from '../../components/layout/useIsWide';
import type { ListHandle } from '../../components/lists/FlatList';
import { Page } from '../../components/page/Page';
import { PageFlatList } from '../../components/page/PageFlatList';
import { PageRetryBox } from '../../components/page/PageRetryBox';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { useCartShop } from '../../shopping/useShop';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { CouponCard } from '../CouponCard';
import type { CouponRecord } from '../CouponRecord';
import { CouponFilters } from './CouponFilters';
import type { CouponFacet } from './couponSearch';
import { GalleryHeader } from './GalleryHeader';
import { NoCoupons } from './NoCoupons';
import { useCouponSearchQuery } from './useCouponSearchQuery';

/** The page says how many coupons there are when they are more than these. */
const MANY = 30;

/** Begins anew at every store: nothing of the former one stays while the coupons load. */
export const CouponGallery = () => <StoreCoupons key={useCartShop().store_location_id} />;

/** All coupons of the store, or those of one category. Going back leaves the category first. */
function StoreCoupons() {
  const navigation = useNavigation();
  const search = useCouponSearchQuery();
  const { normalizedCoupons: coupons, total_coupons, activeFacet, emptyFilters } = search;
  const isLandscape = useIsLandscape();
  const isWide = useIsWide();
  const list = useRef<ListHandle<CouponRecord>>(null);

  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: true });
  // The scroll comes right away, while the former coupons are still listed, so the new ones are
  // met from their beginning.
  const selectFilter = (facet: CouponFacet) => {
    search.selectFilter(facet);
    scrollToTop();
  };
  // With a category chosen, the page stays and only the filter goes. Without one, it is left.
  const goBack = () => {
    if (!activeFacet) return navigation.goBack();
    emptyFilters();
    return scrollToTop();
  };
  const title = activeFacet
    ? format(TEXT.FILTERED_COUPONS_TITLE, activeFacet.name)
    : TEXT.COUPONS_TITLE;

  // The former coupons stay until the chosen ones have come. Unchanged, they would invite a second press of the chip.
  const isOutdated = search.areCategoriesLoading && coupons.length > 0;

  // What follows the last coupon. A failure comes first, so the retry box replaces the spinner
  // whether or not coupons are listed. With coupons, the spinner means another page is to come;
  // without, that the search still runs. An empty result offers to show everything only when a
  // category narrowed it, for otherwise `onShowAll` is undefined.
  function renderEnd() {
    if (search.hasFailed) return <PageRetryBox onRetry={search.retry} />;
    if (coupons.length ? search.hasNextPage : search.isSearching) return <Spinner />;
    return coupons.length ? null : <NoCoupons onShowAll={activeFacet && emptyFilters} />;
  }

  // A `FlatList` can't change `numColumns` while mounted, so the key with `isWide` mounts a new
  // one when the page goes from one column to two; turning the device does so too. After a failure
  // `onEndReached` is taken away: scrolling would otherwise ask again by itself, and now only the
  // retry box does. The count appears from 31 coupons on, not at 30.
  return (
    <Page isWide testID="coupon-gallery">
      <GalleryHeader title={title} onBack={goBack}>
        <CouponFilters
          facets={search.categoryFacets}
          activeFacet={activeFacet}
          searching={search.areCategoriesLoading}
          selectFilter={selectFilter}
        />
      </GalleryHeader>
      <PageFlatList
        key={`${isLandscape} ${isWide}`}
        ref={list}
        testID="coupon-list"
        data={coupons}
        numColumns={isWide ? 2 : 1}
        keyExtractor={keyOf}
        renderItem={isWide ? renderHalfCard : renderWholeCard}
        initialNumToRender={7}
        windowSize={5}
        onEndReached={search.hasFailed ? undefined : search.fetchNextPage}
        onEndReachedThreshold={0.5}
        ListHeaderComponent={
          total_coupons > MANY ? (
            <Text style={cls('f_b3 GREY_6 ph2 pv1')}>
              {format(TEXT.COUPONS_AVAILABLE, total_coupons)}
            </Text>
          ) : null
        }
        ListFooterComponent={renderEnd()}
        style={isOutdated && cls('o-50')}
        contentContainerStyle={[cls('ph2 pt1'), { paddingBottom: 24 }]}
      />
    </Page>
  );
}

/**
 * Outside the component, these functions stay the same from render to render, so the list isn't
 * handed a new `renderItem` each time. The id has to be unique in the list, as React tells the
 * rows apart by it.
 */
const keyOf = ({ coupon_id }: CouponRecord) => coupon_id;
const renderWholeCard = ({ item }: { item: CouponRecord }) => <Cell coupon={item} />;
const renderHalfCard = ({ item }: { item: CouponRecord }) => <Cell coupon={item} isHalf />;
/**
 * The card looks its coupon up by id and gets the search result as a fallback. The cell around it
 * holds the spacing, and the half width when there are two columns.
 */
const Cell = ({ coupon, isHalf }: { coupon: CouponRecord; isHalf?: boolean }) => (
  <View style={[cls(isHalf ? 'wp50 ph2' : 'ph2'), { paddingVertical: 6 }]}>
    <CouponCard coupon_id={coupon.coupon_id} fallback={coupon} style={cls('flx-g-1')} />
  </View>
);
