import { queryBuilder } from '../../catalog/queryBuilder';
import { SearchBar } from '../../catalog/SearchBar';
import { useOneShot } from '../../components/hooks/useOneShot';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';

const placeholder = TEXT.SAVINGS_SEARCH_PLACEHOLDER;

/** Opens a search among what is on sale. */
export const DealsSearchBar = () => (
  <SearchBar
    asButton
    placeholder={placeholder}
    style={cls('bg-WHITE')}
    onPress={useOneShot(openSearch)}
  />
);

const openSearch = () =>
  NavigationService.push('SavingsSearch', {
    autoFocus: true,
    placeholder,
    query: queryBuilder().setActiveDeals(true).setFeatured(false).value(),
    emptyStateType: 'savings',
    startingNewSearch: true,
  });
