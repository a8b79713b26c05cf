/*
 * Shows the page for a search without results: a header that says so, and below it shelves of
 * other products, with skeletons as the footer while they load. The term goes to the query for the
 * shelves as well as into the header, where it picks the sentence and becomes the description of a
 * special request.
 */
import { useWindowDimensions, View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { COLUMN } from '../../components/page/PageContext';
import { Image } from '../../components/pictures/Image';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import specialRequest from '../../images/special-request.png';
import { NavigationService } from '../../navigation/NavigationService';
import { ProductShelfSkeleton } from '../../shelves/ProductShelfSkeleton';
import { ShelvesList } from '../../shelves/ShelvesList';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { useTitleFocusRef } from './useTitleFocusRef';
import { useZeroSearchResultsShelvesQuery } from './useZeroSearchResultsShelvesQuery';

interface EmptySearchProps {
  searchQuery?: string;
  /** Given where only deals were searched: searches everything else, too. */
  onSearchAll?: () => void;
}

/** Says that nothing was found, and offers a special request and what else the store has. */
export function EmptySearch({ searchQuery, onSearchAll }: EmptySearchProps) {
  // `data` can be undefined, so the list falls back to an empty array. An empty term becomes
  // undefined for the header alone; the query gets it as it came.
  const { data: shelves, isLoading } = useZeroSearchResultsShelvesQuery(searchQuery);
  return (
    <ShelvesList
      shelves={shelves ?? []}
      shelfStyle={GAP}
      ListHeaderComponent={
        <NothingFound searchQuery={searchQuery || undefined} onSearchAll={onSearchAll} />
      }
      ListFooterComponent={isLoading ? Skeletons : null}
    />
  );
}
/**
 * Shared by the shelves and their skeletons, so the gaps stay the same when the ones replace the
 * others.
 */
const GAP = cls('mb2 pb3');

/**
 * `onSearchAll` decides two things together: the line that says only deals were searched, and the
 * button that widens the search. Without it the line is a suggestion and the button is left out.
 */
function NothingFound({ searchQuery: term, onSearchAll }: EmptySearchProps) {
  const titleRef = useTitleFocusRef();
  // The offer brings its own line break, and has two lines.
  const isNarrow = useWindowDimensions().width < 360;
  // `isNarrow` is true at a width of 359 and false at 360. The hook follows the window, so turning
  // the device is enough to switch the style of the offer, whose third line `numberOfLines` would
  // cut.
  return (
    <View style={[COLUMN, cls('aic gutter-h pt3 pb4')]}>
      <Image source={specialRequest} style={[cls('mb2 rm-contain'), { width: 100, height: 100 }]} />
      <View ref={titleRef} accessible role="heading" aria-level={1} style={cls('max-wp100')}>
        <Text style={cls('f_t1 tc GREY_9 mb1')}>
          {term
            ? format(TEXT.VIEW_SEARCH_NO_RESULTS_WITH_QUERY_TEXT, term)
            : TEXT.VIEW_SEARCH_NO_RESULTS_WO_QUERY_TEXT}
        </Text>
      </View>
      <Text numberOfLines={2} style={cls('f_b2 tc GREY_6')}>
        {onSearchAll ? TEXT.VIEW_SEARCH_ONLY_DEALS_TEXT : TEXT.VIEW_SEARCH_SUGGESTION_TEXT}
      </Text>
      {onSearchAll && (
        <PrimaryButton
          text={TEXT.VIEW_SEARCH_ALL_ITEMS_BUTTON_TEXT}
          style={cls('mt2')}
          onPress={onSearchAll}
        />
      )}
      <VerticalDividerLine style={cls('mv3')} />
      <Text numberOfLines={2} style={cls(isNarrow ? 'f_b3 tc GREY_9' : 'f_b2 tc GREY_9')}>
        {TEXT.VIEW_SEARCH_CANT_FIND_WHAT_YOU_NEED}
      </Text>
      <PrimaryButton
        type={BUTTON_VARIANTS.TERTIARY}
        text={TEXT.VIEW_SEARCH_SPECIAL_REQUEST_BUTTON_TEXT}
        style={cls('mt2')}
        onPress={() => NavigationService.push('SpecialRequest', { description: term })}
      />
    </View>
  );
}

/**
 * Handed to the list as a component, so it has to stay outside `EmptySearch`: a function made anew
 * in each render would be a new type and mount the skeletons again.
 */
const Skeletons = () =>
  [1, 2, 3].map((key) => (
    <View key={key} style={GAP}>
      <ProductShelfSkeleton />
    </View>
  ));
