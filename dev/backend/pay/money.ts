import type { Cents, Money } from '../records/orders';

export const centsOf = (dollars: number): Cents => Math.round(dollars * 100);
export const dollarsOf = (cents: Cents) => cents / 100;
export const sum = (amounts: Cents[]) => amounts.reduce((all, one) => all + one, 0);

/** '$44.95' or '-$2.00' */
export const moneyText = (cents: Cents): Money =>
  `${cents < 0 ? '-' : ''}$${dollarsOf(Math.abs(cents)).toFixed(2)}`;
