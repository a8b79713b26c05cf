/*
 * Picks what to draw for a search that has been answered: one of two empty pages, a list of
 * shelves, or the grid of products. Shelves win where an answer holds both. A change of the query
 * takes a mounted grid back to its top, and a promotion in the screen's header reaches the tiles
 * through a context.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { cls } from '../../components/theme/classes';
import { SpecialRequestBanner } from '../../my-items/SpecialRequestBanner';
import type { SearchParams } from '../../navigation/routes';
import { DietaryQuizCard } from '../../preferences/DietaryQuizCard';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { ShelvesList } from '../../shelves/ShelvesList';
import { type GridList, SearchGrid } from '../grid/SearchGrid';
import { ProductPromoContext } from '../ProductPromoContext';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import type { Search } from '../useSearch';
import { EmptySearch } from './EmptySearch';
import { getSearchTitle } from './getSearchTitle';
import { SavingsEmptySearch } from './SavingsEmptySearch';
import { SearchGridHeader } from './SearchGridHeader';

interface SearchResultsProps extends Pick<SearchParams, 'query' | 'emptyStateType'> {
  search: Search;
  /** The promotion whose progress the screen's header shows. */
  progressoPromotion?: PromotionRecord;
  searchCount: number;
  /** Replaces the search by another. */
  onChangeQuery: (query: SearchQuery) => void;
}

/** What a search has found: products, shelves, or nothing. */
export function SearchResults(props: SearchResultsProps) {
  const { query, search, progressoPromotion, emptyStateType, searchCount, onChangeQuery } = props;
  const { products, shelves, activeFilters, visualFacets } = search;
  // Null while shelves or an empty page are drawn, hence the `?.` in the effect.
  const grid = useRef<GridList>(null);
  // An answer from the cache takes the place of the former one without a skeleton between them.
  useEffectWithPrevious(
    (former) => {
      // Skips a run without a former query. The jump is not animated, since the rows it would pass
      // belong to the new results.
      if (former) grid.current?.scrollToOffset({ offset: 0, animated: false });
    },
    [query],
  );

  // This return has to stay below the hooks, which must run in every render. `emptyStateType` is
  // looked at first: with 'savings' the customer is led back, whatever `active_deals` says.
  // Otherwise `active_deals` decides whether `EmptySearch` gets `onSearchAll`, and with it the
  // button that repeats the query without the limit to deals.
  if (!shelves.length && !products.length)
    return emptyStateType === 'savings' ? (
      <SavingsEmptySearch searchQuery={query.query} />
    ) : (
      <EmptySearch
        searchQuery={query.query}
        onSearchAll={
          query.active_deals
            ? () => onChangeQuery(queryBuilder(query).setActiveDeals(false).value())
            : undefined
        }
      />
    );

  const title = getSearchTitle(query, activeFilters);
  // While the header shows the promotion's progress, the tiles leave out its name.
  const promoContext = { hideProductCardPromoIndicator: !!progressoPromotion };
  // The 1 in `stickyHeaderIndex` is the place of the title in `headerComponents`, so the two must
  // change together. The quiz card at 0 scrolls away and the title stays; with picture facets
  // neither stays.
  return (
    <ProductPromoContext value={promoContext}>
      {shelves.length > 0 ? (
        <ShelvesList shelves={shelves} />
      ) : (
        <SearchGrid
          ref={grid}
          testID="search-grid"
          products={products}
          endcaps={search.endcaps}
          bundles={search.bundles}
          fetchMoreProducts={search.fetchMore}
          headerComponents={[
            <DietaryQuizCard key="quiz" query={query} searchCount={searchCount} />,
            <SearchGridHeader key="title" title={title} query={query} search={search} />,
          ]}
          // Chips with pictures would leave little room for the products.
          stickyHeaderIndex={visualFacets.length ? undefined : 1}
          ListFooterComponent={SpecialRequestFooter}
        />
      )}
    </ProductPromoContext>
  );
}

/**
 * Kept outside `SearchResults` so that it is the same component in each render and the banner is
 * not mounted anew.
 */
const SpecialRequestFooter = () => (
  <View style={cls('pb2 bg-GREY_05')}>
    <SpecialRequestBanner />
  </View>
);
