import { customerRecord } from '../answers/customerRecord';
import { refuse } from '../refuse';
import type { Account, World } from '../world';

/** What an order with alcohol needs, whether it is placed with it or gets it later. */
export function checkAlcohol(
  world: World,
  customer: Account,
  { isPickup, isAccepted }: { isPickup: boolean; isAccepted?: boolean },
) {
  if (isPickup && !customerRecord(world, customer).features.allow_alcohol_pickup)
    throw refuse(422, 'Orders for pickup cannot contain alcohol.');
  if (!isAccepted) throw refuse(422, 'Please accept the terms for alcohol.');
}
