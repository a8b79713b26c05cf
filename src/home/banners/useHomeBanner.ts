import { useSelector } from 'react-redux';
import { getIsAwaitingPlan, hasCurrentPlan } from '../../membership/membershipSelectors';
import { getHasDiscountedPacks } from '../../membership/ppoPassesSelectors';
import { getGlobalPromo } from '../../promotions/promotionsSelectors';
import type { RootState } from '../../state/rootReducer';

function getHomeBanner(state: RootState) {
  const isOffered = isLarkoApp && getHasDiscountedPacks(state) && !hasCurrentPlan(state);
  if (isOffered && getIsAwaitingPlan(state)) return undefined; // else a member sees the offer for a moment
  if (isOffered) return 'MembershipPromo';
  return getGlobalPromo(state) && 'GlobalPromo';
}

/** Which banner Home has, if any. That of the membership wins. */
export const useHomeBanner = () => useSelector(getHomeBanner);
