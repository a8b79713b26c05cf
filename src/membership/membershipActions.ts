import { MEMBERSHIP } from '../state/actionTypes';
import type { MembershipPlanRecord } from './MembershipPlanRecord';

export type MembershipAction =
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_REQUEST }
  | {
      type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS;
      /** An empty answer is the empty text: no plan. */
      payload: { plan: MembershipPlanRecord | '' };
    }
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_FAILURE; payload: { error: unknown } };

export const fetchCurrentMembershipPlan = (): MembershipAction => ({
  type: MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_REQUEST,
});
