import { fetchCurrentMembershipPlan } from '../membership/membershipActions';
import { hasCurrentPlan } from '../membership/membershipSelectors';
import { getArePassesKnown, getPPOPassesBalance } from '../membership/ppoPassesSelectors';
import { NavigationService } from '../navigation/NavigationService';
import { rememberPlace } from '../navigation/rememberPlace';
import { MEMBERSHIP, PPO_PASSES } from '../state/actionTypes';
import { put, select, take } from '../state/effects';
import { TEXT } from '../text/TEXT';
import { getIsAnonymousUser, getIsExempt } from '../user/userSelectors';

const TO_BUY = {
  initialState: 'Buy',
  gatedSuccessButtonText: TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_PASSES_STATUS_PLURAL,
} as const;

/** Shows the customer's passes, or those on sale to whoever has none. */
export function* routeToPacksActionSheet() {
  // A guest has no account to hold them.
  if (yield* select(getIsAnonymousUser))
    return NavigationService.gatedNavigate('PpoPacksActionSheetOrModal', TO_BUY);

  const isStillHere = rememberPlace();
  yield* put(fetchCurrentMembershipPlan());
  yield* take(
    MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS,
    MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_FAILURE,
  );
  if ((yield* select(getIsExempt)) || !isStillHere()) return;

  NavigationService.push('Account'); // which asks for the balance
  yield* take(PPO_PASSES.PPO_PASSES_BALANCE_SUCCESS, PPO_PASSES.PPO_PASSES_BALANCE_FAILURE);
  const hasLeft = NavigationService.getCurrentRouteName() !== 'Account';
  if (hasLeft || !(yield* select(getArePassesKnown))) return;
  const hasPasses = (yield* select(getPPOPassesBalance)) > 0 || (yield* select(hasCurrentPlan));
  NavigationService.push('PpoPacksActionSheetOrModal', {
    initialState: hasPasses ? 'View' : 'Buy',
  });
}
