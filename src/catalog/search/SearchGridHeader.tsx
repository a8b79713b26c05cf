/*
 * Draws the head of a grid of results: a title with the number of hits, and the filter chips above
 * it, or below it where the facets have pictures. Pressing a chip leaves the present search as it
 * is: a new query is built from it, a further search screen is pushed with that, and then the
 * click is reported.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useTrack } from '../../analytics/useTrack';
import { FILTER_EVENTS } from '../../analytics/vocabulary';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { COLORS } from '../../components/theme/colors';
import { NavigationService } from '../../navigation/NavigationService';
import { capitalize } from '../../text/capitalize';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { FacetItem } from '../FacetItem';
import { buildSearchFilterAnalytics } from '../filters/buildSearchFilterAnalytics';
import { SearchFilters } from '../filters/SearchFilters';
import { queryBuilder, type SearchQuery } from '../queryBuilder';
import type { Search } from '../useSearch';
import { useTitleFocusRef } from './useTitleFocusRef';

interface SearchGridHeaderProps {
  title: string;
  query: SearchQuery;
  search: Search;
}

/** What was searched and how much was found, with the chips that narrow it. */
export function SearchGridHeader({ title, query, search }: SearchGridHeaderProps) {
  const { totalHits, visualFacets } = search;
  const hasPictures = visualFacets.length > 0;
  const track = useTrack();
  const titleRef = useTitleFocusRef();
  // With "Dairy" searched, the chip "Cheese" pushes a query for Cheese with "Dairy" as
  // `prevCategory`. Going back finds the Dairy screen with its own query.
  const narrow = (filter: FacetItem, index: number) => {
    NavigationService.push('SearchScreen', {
      query: queryBuilder(query).applyFilter(filter).value(),
      prevCategory: query.category_name,
    });
    track(FILTER_EVENTS.CLICKED, buildSearchFilterAnalytics(filter, index, 'SearchScreen'));
  };
  // Used at two places below whose conditions exclude each other, so the chips are drawn once.
  const chips = <SearchFilters query={query} search={search} onSelectFilter={narrow} />;

  // One `accessible` View holds title and count, so a screen reader takes them as a single
  // heading. A count of 0 takes the plural text, like 2.
  return (
    <View>
      {!hasPictures && chips}
      <LinearGradient colors={FADE} locations={FADE_STOPS}>
        <View
          ref={titleRef}
          accessible
          role="heading"
          aria-level={1}
          style={[cls('gutter-h pt1'), { paddingBottom: 24 }]}
        >
          <Text numberOfLines={2} style={cls('f_t1 GREY_9')}>
            {capitalize(title)}
          </Text>
          <Text style={cls('f_b2 GREY_6')}>
            {totalHits === 1 ? TEXT.SEARCH_RESULT_HIT : format(TEXT.SEARCH_RESULT_HITS, totalHits)}
          </Text>
        </View>
      </LinearGradient>
      {hasPictures && chips}
    </View>
  );
}

/** The products fade as they go under the title. */
const FADE = [COLORS.WHITE, COLORS.OPAQUE_BACKGROUND, COLORS.TRANSPARENT] as const;
/**
 * One stop for each colour, in the same order. In a header 100 high the white holds for the first
 * 60, and the last 10 run out to transparent.
 */
const FADE_STOPS = [0.6, 0.9, 1] as const;
