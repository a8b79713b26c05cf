import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { Shopper, World } from '../world';

const profileOf = ({ chosen_name, chosen_name_entered, last_name }: Shopper) => ({
  chosen_name,
  chosen_name_entered,
  last_name,
});

/** The one document that the app asks for in GraphQL. */
export function askGraphQl({ shoppers }: World, { body }: CustomerRequest) {
  if (!String(body.query).includes('shopperProfile')) throw refuse(400, 'Unknown document.');
  const { shopperId } = (body.variables ?? {}) as { shopperId?: number };
  const shopper = shoppers[shopperId ?? 0];
  return { data: { shopperProfile: { data: shopper ? profileOf(shopper) : null } } };
}
