import { HEALTHY_CHOICE, TIME_IN_MILLISECONDS } from '../../config/constants';
import type { CreditRecord, CreditSection } from './CreditRecord';

/** The monthly allowance for healthy choices. */
const getAllowanceCredit = (credits?: CreditRecord[]) =>
  credits?.find(({ credit_type }) => credit_type === HEALTHY_CHOICE.HEALTHY_CHOICE_TYPE);

const isOver = (expiration: string | null | undefined, now: number) =>
  Date.parse(expiration ?? '') < now;

/** What is left of it: nothing once it has ended. */
export function getAllowanceLeft(credits?: CreditRecord[]) {
  const { amount_remaining = 0, expiration } = getAllowanceCredit(credits) ?? {};
  return isOver(expiration, Date.now()) ? 0 : amount_remaining;
}

/** In how many days the allowance starts anew: on the day after it ends. */
export function getAllowanceRestarts(credits?: CreditRecord[]) {
  const end = Date.parse(getAllowanceCredit(credits)?.expiration ?? '');
  if (Number.isNaN(end)) return undefined;
  return Math.round(Math.abs(end - Date.now()) / TIME_IN_MILLISECONDS.DAY) + 1;
}

/** Those that have not expired, grouped by the moment they were earned, in the order of the list. */
export function getAllCreditsSorted(credits: CreditRecord[] = [], now: number): CreditSection[] {
  const groups = new Map<string, CreditRecord[]>();
  for (const credit of credits.filter(({ expiration }) => !isOver(expiration, now)))
    groups.set(credit.created_at, [...(groups.get(credit.created_at) ?? []), credit]);
  return [...groups].map(([title, data]) => ({ title, data }));
}
