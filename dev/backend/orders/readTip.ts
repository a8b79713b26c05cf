import { centsOf } from '../pay/money';
import { refuse } from '../refuse';

/** Dollars as they were sent, in cents. */
export function readTip(sent: unknown) {
  const cents = centsOf(Number(sent ?? 0));
  if (!(cents >= 0)) throw refuse(422, 'This tip is not valid.');
  return cents;
}
