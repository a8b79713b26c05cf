import type { Id } from '../records/people';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { Account, World } from '../world';

/** Who shops where: prices, offers and the cart depend on it. */
export interface Shop {
  customer: Account;
  store_id: Id;
  store_location_id: Id;
}

function currentLocation(customer: Account) {
  const address = customer.addresses[customer.default_shopping_address_id ?? 0];
  const isPickup = customer.order_delivery_type === 'pickup';
  return (isPickup && address?.pickup_store_location_id) || customer.store_location_id;
}

/** The store that a request names, in its body or its query; else the customer's current one. */
export function shopOf(world: World, { customer, body, query }: CustomerRequest): Shop {
  const named = (name: string) => Number(body[name] ?? query[name]) || undefined;
  const storeId = named('store_id');
  const locationId = named('store_location_id') ?? currentLocation(customer);
  const store = storeId
    ? world.stores[storeId]
    : Object.values(world.stores).find(({ locations }) =>
        locations.some(({ id }) => id === locationId),
      );
  if (!store) throw refuse(422, 'Please choose a store.');
  // A link names another store, but no location of it.
  const location = store.locations.find(({ id }) => id === locationId) ?? store.locations[0]!;
  return { customer, store_id: store.id, store_location_id: location.id };
}
