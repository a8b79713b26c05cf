import type { Account } from '../world';
import type { Spent } from './kept';
import { centsOf, dollarsOf } from './money';

/** Takes out of a customer's wallet what a price has counted on. */
export function spend(customer: Account, { passes, credits, promo_codes, promotions }: Spent) {
  if (customer.passes) customer.passes.balance -= passes;
  for (const credit of customer.credits ?? []) {
    const cents = credits.find(({ id }) => id === credit.id)?.cents ?? 0;
    credit.amount_remaining = dollarsOf(centsOf(credit.amount_remaining) - cents);
  }
  customer.used_promo_codes = [...(customer.used_promo_codes ?? []), ...promo_codes];
  customer.used_promotions = [...(customer.used_promotions ?? []), ...promotions];
}
