import type { Cents } from '../records/orders';

export const centsOf = (dollars: number): Cents => Math.round(dollars * 100);
export const dollarsOf = (cents: Cents) => cents / 100;
export const sum = (amounts: Cents[]) => amounts.reduce((all, one) => all + one, 0);
