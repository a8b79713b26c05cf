import { refuse } from '../refuse';

/** Quantities have three decimals: 0.1 and 0.2 pounds are 0.3. */
export const addUp = (one: number, other: number) => Math.round((one + other) * 1000) / 1000;

export function readQuantity(qty: unknown) {
  if (typeof qty !== 'number' || qty <= 0) throw refuse(422, 'The quantity must be above 0.');
  return qty;
}
