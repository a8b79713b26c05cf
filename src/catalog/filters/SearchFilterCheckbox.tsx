import { CheckBoxListItem } from '../../components/choices/CheckBoxListItem';
import { cls } from '../../components/theme/classes';
import { announce } from '../../platform/accessibility';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';
import type { FacetItem } from '../FacetItem';

interface SearchFilterCheckboxProps {
  filter: FacetItem;
  onSelectFilter: () => void;
}

/** The deals, or a brand. */
export const SearchFilterCheckbox = ({ filter, onSelectFilter }: SearchFilterCheckboxProps) => (
  <CheckBoxListItem
    title={filter.name}
    checked={filter.active}
    a11yLabel={format(SEARCH_A11Y.FILTER_NAME, filter.name)}
    style={cls('mh2 ph1 br2')}
    onPress={() => {
      onSelectFilter();
      const change = filter.active ? 'unchecked' : 'checked';
      announce(format(SEARCH_A11Y.ANNOUNCE_FILTER_CHOSEN, filter.name, change));
    }}
  />
);
