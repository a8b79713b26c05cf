import { MEMBERSHIP } from '../state/actionTypes';
import type { MembershipPlanRecord } from './MembershipPlanRecord';

export type MembershipAction =
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_REQUEST }
  | {
      type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_SUCCESS;
      /** An empty answer is the empty text: no plan. */
      payload: { plan: MembershipPlanRecord | '' };
    }
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_FAILURE; payload: { error: unknown } }
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_REQUEST_CANCELLED }
  | {
      type: typeof MEMBERSHIP.MEMBERSHIP_CANCEL_REQUEST;
      payload: { onSuccessCallback: () => void };
    }
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CANCEL_SUCCESS }
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CANCEL_FAILURE; payload: { error: unknown } }
  /** After a success: the plan has been loaded anew, if it did not take too long, and the screen has been told. */
  | { type: typeof MEMBERSHIP.MEMBERSHIP_CANCEL_FINISHED };

export const fetchCurrentMembershipPlan = (): MembershipAction => ({
  type: MEMBERSHIP.MEMBERSHIP_CURRENT_PLAN_REQUEST,
});
export const cancelMembership = (onSuccessCallback: () => void): MembershipAction => ({
  type: MEMBERSHIP.MEMBERSHIP_CANCEL_REQUEST,
  payload: { onSuccessCallback },
});
