import type { Account } from '../world';
import type { Spent } from './kept';
import { centsOf, dollarsOf } from './money';

function book(customer: Account, { passes, credits }: Spent, sign: 1 | -1) {
  if (passes) (customer.passes ??= { balance: 0 }).balance += sign * passes;
  for (const credit of customer.credits ?? []) {
    const cents = credits.find(({ id }) => id === credit.id)?.cents ?? 0;
    credit.amount_remaining = dollarsOf(centsOf(credit.amount_remaining) + sign * cents);
  }
}

/** Takes out of a customer's wallet what a price has counted on. */
export function spend(customer: Account, spent: Spent) {
  book(customer, spent, -1);
  customer.used_promo_codes = [...(customer.used_promo_codes ?? []), ...spent.promo_codes];
  customer.used_promotions = [...(customer.used_promotions ?? []), ...spent.promotions];
}

export function giveBack(customer: Account, spent: Spent) {
  book(customer, spent, 1);
  const { used_promo_codes = [], used_promotions = [] } = customer;
  customer.used_promo_codes = used_promo_codes.filter((code) => !spent.promo_codes.includes(code));
  customer.used_promotions = used_promotions.filter((id) => !spent.promotions.includes(id));
}
