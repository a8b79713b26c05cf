import type { Credit } from '../records/offers';
import type { Cents } from '../records/orders';
import type { Account } from '../world';
import type { Spent } from './kept';
import { centsOf } from './money';

const endOf = ({ expiration }: Credit) =>
  expiration ? Date.parse(expiration) : Number.MAX_SAFE_INTEGER;

/** Those that have not expired, the next to do so first. */
export const validCredits = ({ credits = [] }: Account) =>
  credits.filter((credit) => endOf(credit) > Date.now()).sort((a, b) => endOf(a) - endOf(b));

/** It pays for Healthy Choice products only. */
export const isAllowance = ({ credit_type }: Credit) => credit_type === 'Healthy Choice';

/** What each of these credits, one after the other, would give towards an amount. */
export function drawOn(credits: Credit[], wanted: Cents) {
  const drawn: Spent['credits'] = [];
  for (const { id, amount_remaining } of credits) {
    const cents = Math.min(wanted, centsOf(amount_remaining));
    if (cents) drawn.push({ id, cents });
    wanted -= cents;
  }
  return drawn;
}
