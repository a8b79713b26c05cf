import { fetchCurrentMembershipPlan } from '../membership/membershipActions';
import { hasCurrentPlan } from '../membership/membershipSelectors';
import { getPPOPassesBalance } from '../membership/ppoPassesSelectors';
import { NavigationService } from '../navigation/NavigationService';
import { MEMBERSHIP, PPO_PASSES } from '../state/actionTypes';
import { put, select, take } from '../state/effects';
import { getIsExempt } from '../user/userSelectors';

/** Shows the customer's passes, or those on sale to whoever has none. */
export function* routeToPacksActionSheet() {
  yield* put(fetchCurrentMembershipPlan());
  yield* take(
    MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS,
    MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_FAILURE,
  );
  if (yield* select(getIsExempt)) return;

  NavigationService.push('Account'); // which asks for the balance
  const { type } = yield* take(
    PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS,
    PPO_PASSES.PPO_PASSES_BALANCE_FAILURE,
  );
  if (type === PPO_PASSES.PPO_PASSES_BALANCE_FAILURE) return;
  const hasPasses = (yield* select(getPPOPassesBalance)) > 0 || (yield* select(hasCurrentPlan));
  NavigationService.push('PpoPacksActionSheetOrModal', {
    initialState: hasPasses ? 'View' : 'Buy',
  });
}
