import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MEMBERSHIP_EVENTS } from '../../analytics/vocabulary';
import { MEMBERSHIP_PLAN } from '../../config/constants';
import { select } from '../../state/effects';
import { getEmail, getMetroId, getUserId } from '../../user/userSelectors';
import type { MembershipPlanRecord } from '../MembershipPlanRecord';

type Subscription = Partial<MembershipPlanRecord>;
interface UserDetails {
  id?: number;
  email: string;
  metro_id?: number | null;
}

/** Cents, as a number or a text, in dollars. */
const planPrice = (amount?: number | string) => (amount == null ? undefined : Number(amount) / 100);

function buildMembershipTracking(record: Subscription, user: UserDetails) {
  const { plan } = record;
  const price = planPrice(plan?.amount);
  return {
    auth_source: record.auth_source,
    billing_amount: price,
    email: user.email,
    membership_code: plan?.membership_code,
    metro: user.metro_id,
    order_id: record.id,
    plan_id: plan?.id,
    plan_term: plan?.interval,
    platform_source: 'mobile_app',
    userId: user.id,
    is_trial: record.status === MEMBERSHIP_PLAN.TRIALING,
    trial_length: plan?.trial_period_days,
    refund_amount: record.refundable ? price : 0,
  };
}

/** `plan` is the subscription before the cancellation, `response` what is left of it. */
const buildTrialCancelledTracking = (
  { response, plan }: { response: Subscription; plan: Subscription },
  user: UserDetails,
) => ({
  email: user.email,
  metro: user.metro_id,
  order_id: response.id,
  plan_id: plan.id,
  trial_length: plan.plan?.trial_period_days,
  platform_source: 'mobile_app',
  user_id: user.id,
  billing_amount: planPrice(plan.plan?.amount),
});

export function* handleTypeOfMembershipCancelledEvents(
  isTrial: boolean,
  previous: Subscription,
  refreshed: Subscription,
) {
  const user = {
    id: yield* select(getUserId),
    email: yield* select(getEmail),
    metro_id: yield* select(getMetroId),
  };
  if (isTrial)
    AnalyticsService.track(
      MEMBERSHIP_EVENTS.TRIAL_CANCELLED,
      buildTrialCancelledTracking({ response: refreshed, plan: previous }, user),
    );
  else
    AnalyticsService.track(
      MEMBERSHIP_EVENTS.MEMBERSHIP_CANCELLED,
      buildMembershipTracking(refreshed.plan ? refreshed : previous, user),
    );
}
