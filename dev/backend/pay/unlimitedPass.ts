import { DAY, instantIn } from '../instant';
import type { Cents } from '../records/orders';
import type { Id } from '../records/people';
import type { Wallet } from './kept';

/** The subscription of somebody who paid so much for a year, so many days ago. */
export const unlimitedPass = (
  id: Id,
  amount: Cents,
  daysOld = 0,
): NonNullable<Wallet['subscription']> => ({
  id,
  stripe_id: `sub_${id}`,
  created_at: instantIn(-daysOld * DAY),
  status: 'active',
  cancel_at_period_end: false,
  current_period_end: instantIn((365 - daysOld) * DAY),
  trial_end: null,
  refundable: false,
  auth_source: 'app',
  plan: {
    id: 'grocery_yearly',
    interval: 'year',
    amount,
    membership_code: 'plenara',
    trial_period_days: 14,
  },
});
