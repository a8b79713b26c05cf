import { useComponentTrace } from '../analytics/useComponentTrace';
import { TouchableBackgroundOverlay } from '../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../components/hooks/useOneShot';
import { Icon } from '../components/icons/Icon';
import { ICONS } from '../components/icons/ICONS';
import { Text } from '../components/text/Text';
import { cls } from '../components/theme/classes';
import { FILTER_TYPES } from '../config/constants';
import { format } from '../text/format';
import { SEARCH_A11Y } from '../text/SEARCH_A11Y';
import type { FacetItem } from './FacetItem';

/** A filter as a pill in the colour of its kind. */
export function TextFilterChip<Filter extends Pick<FacetItem, 'name' | 'type'>>({
  filter,
  isActive,
  onPress,
}: {
  filter: Filter;
  /** It is applied, and a press takes it back. Chips that only apply leave it out. */
  isActive?: boolean;
  onPress: (filter: Filter) => void;
}) {
  useComponentTrace('SearchFilter');
  return (
    <TouchableBackgroundOverlay
      aria-label={format(SEARCH_A11Y.FILTER_NAME, filter.name)}
      selected={isActive}
      style={[
        cls('flx-row aic jcc ph3 br2 h4 mr2'),
        isActive ? cls('bg-TEAL') : backgroundOf(filter.type),
      ]}
      onPress={useOneShot(() => onPress(filter))}
    >
      <Text numberOfLines={1} style={cls(isActive ? 'f_bt2 WHITE tc' : 'f_bt2 GREY_9 tc')}>
        {filter.name}
      </Text>
      {isActive && <Icon name={ICONS.CLOSE} size={14} color="WHITE" style={cls('ml2')} />}
    </TouchableBackgroundOverlay>
  );
}

function backgroundOf(filterType?: string) {
  switch (filterType) {
    case FILTER_TYPES.ACTIVE_DEALS:
      return cls('bg-ORANGE_LIGHT');
    case FILTER_TYPES.CATEGORY:
    case FILTER_TYPES.CATEGORIES:
      return cls('bg-TEAL_LIGHT');
    case FILTER_TYPES.BRAND:
    case FILTER_TYPES.BRANDS:
      return cls('bg-BLUE_LIGHT');
    default:
      return cls('bg-PURPLE_LIGHT');
  }
}
