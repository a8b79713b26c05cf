import { useWindowDimensions, View } from 'react-native';
import { BUTTON_VARIANTS } from '../../components/buttons/buttonLook';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { cls } from '../../components/theme/classes';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { FacetItem } from '../FacetItem';
import type { SearchQuery } from '../queryBuilder';
import type { Search } from '../useSearch';

interface SearchFilterActionSheetFooterProps {
  query: SearchQuery;
  search: Search;
  onPressClear: () => void;
  onPressView: () => void;
}

/** A top category without a term is not a filter: it is the search. */
function hasNothingToClear(query: SearchQuery, activeFilters: FacetItem[]) {
  // Filters that leave no hit may come back without their facets.
  if (query.active_deals || query.brands.length > 0) return false;
  if (query.query) return activeFilters.length === 0;
  return activeFilters.length === 1 && activeFilters[0]?.hierarchyLevel === 1;
}

export function SearchFilterActionSheetFooter(props: SearchFilterActionSheetFooterProps) {
  const { query, search, onPressClear, onPressView } = props;
  const { activeFilters, totalHits, isLoading, isError } = search;
  const isKnown = !isLoading && !isError;
  // Halves of the narrowest window would break "View 45 items" in two.
  const share = cls(useWindowDimensions().width < 360 ? 'flx-g-1' : 'flx-i');
  return (
    <View style={[cls('flx-row jcc wp100'), { gap: 12 }]}>
      <PrimaryButton
        type={BUTTON_VARIANTS.SECONDARY}
        text={TEXT.CLEAR_FILTERS}
        disabled={isKnown && hasNothingToClear(query, activeFilters)}
        style={share}
        onPress={onPressClear}
      />
      <PrimaryButton
        text={isKnown ? format(TEXT.VIEW_ITEMS_CTA, totalHits) : TEXT.VIEW_ITEMS_UNCOUNTED}
        isInProgress={isLoading}
        style={share}
        onPress={onPressView}
      />
    </View>
  );
}
