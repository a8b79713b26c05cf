import { MEMBERSHIP_PLAN } from '../../config/constants';
import type { MembershipPlanRecord } from '../../membership/MembershipPlanRecord';
import { TEXT } from '../../text/TEXT';

/** How the profile shows a subscription, or else the passes of a customer. */
export function describePasses(
  { plan, status, cancel_at_period_end }: Partial<MembershipPlanRecord>,
  balance: number,
  isExpiringSoon: boolean,
) {
  const hasAny = Boolean(plan) || balance !== 0;
  const isPlanChanging = status === MEMBERSHIP_PLAN.TRIALING || cancel_at_period_end === true;
  return {
    value: plan ? TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_PASSES_NAME_UNLIMITED : String(balance),
    caption:
      plan || balance === 1
        ? TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_PASSES_STATUS_SINGLE
        : TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_PASSES_STATUS_PLURAL,
    buttonText: hasAny
      ? TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_ACTION_PASSES_VIEW
      : TEXT.VIEW_ACCOUNT_PLAN_MEMBERSHIP_ACTION_PASSES_BUY,
    initialState: hasAny ? 'View' : 'Buy',
    dot: isExpiringSoon ? 'YELLOW' : isPlanChanging ? 'BLUE' : undefined,
  } as const;
}
