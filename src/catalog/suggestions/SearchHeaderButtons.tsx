import { HeaderCartButton } from '../../cart/HeaderCartButton';
import { IconWithBadge } from '../../components/icons/IconWithBadge';
import { HeaderButton } from '../../components/page-header/HeaderButton';
import { cls } from '../../components/theme/classes';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { format } from '../../text/format';
import { SEARCH_A11Y } from '../../text/SEARCH_A11Y';

export interface SearchHeaderButtonsProps {
  /** While an order is edited it is hidden anyway. */
  hideCart?: boolean;
  hideFilterIcon?: boolean;
  activeFilterCount?: number;
  onShowFilters?: () => void;
}

/** What stands beside the field while nobody types. */
export function SearchHeaderButtons({
  hideCart = false,
  hideFilterIcon = false,
  activeFilterCount = 0,
  onShowFilters,
}: SearchHeaderButtonsProps) {
  const { isOrderContext } = useCurrentContext();
  const hasCart = !hideCart && !isOrderContext;
  return (
    <>
      {!hideFilterIcon && (
        <HeaderButton
          aria-label={format(SEARCH_A11Y.FILTERS_ACTIVE, activeFilterCount)}
          accessibilityHint={SEARCH_A11Y.OPEN_SEARCH_FILTERS}
          style={hasCart && cls('pr1')}
          onPress={onShowFilters}
        >
          <IconWithBadge
            name="filter"
            size={24}
            color="GREY_9"
            badgeCount={activeFilterCount}
            badgeColor="TEAL"
          />
        </HeaderButton>
      )}
      {hasCart && <HeaderCartButton />}
    </>
  );
}
