import { useSelector } from 'react-redux';
import { getIsAwaitingPlan, hasCurrentPlan } from '../../membership/membershipSelectors';
import { getHasDiscountedPacks, getIsAwaitingPacks } from '../../membership/ppoPassesSelectors';
import { getGlobalPromo } from '../../promotions/promotionsSelectors';
import type { RootState } from '../../state/rootReducer';

function getHomeBanner(state: RootState) {
  if (isLarkoApp && !hasCurrentPlan(state)) {
    // No banner shows for a moment only to make way for the other one.
    if (getIsAwaitingPacks(state)) return undefined;
    if (getHasDiscountedPacks(state))
      return getIsAwaitingPlan(state) ? undefined : 'MembershipPromo';
  }
  return getGlobalPromo(state) && 'GlobalPromo';
}

/** Which banner Home has, if any. That of the membership wins. */
export const useHomeBanner = () => useSelector(getHomeBanner);
