import type { Address } from '../records/people';
import { refuse, refuseField } from '../refuse';
import type { CustomerRequest } from '../request';
import type { Account, KeptAddress, World } from '../world';

const offsetToday = (timeZone: string) => {
  const parts = new Intl.DateTimeFormat('en-US', { timeZone, timeZoneName: 'longOffset' });
  const zone = parts.formatToParts().find(({ type }) => type === 'timeZoneName')!.value;
  return zone.replace('GMT', '') || '+00:00';
};

export function addressRecord(world: World, address: KeptAddress): Address {
  const { timezone } = world.places[address.zip_code]!;
  return {
    ...address,
    timezone,
    utc_offset: offsetToday(timezone),
    pickup_store_location_id: address.pickup_store_location_id ?? null,
    store_id: address.store_id ?? null,
    store_location_id: address.store_location_id ?? null,
  };
}

/** One of the customer's own addresses. */
export function ownAddress(customer: Account, id: unknown) {
  const address = customer.addresses[Number(id)];
  if (!address) throw refuse(404);
  return address;
}

const LINES = ['street1', 'street2', 'city', 'state', 'zip_code'] as const;

/** The lines that were sent over those known, if somebody can deliver there. */
function readLines(world: World, sent: Partial<KeptAddress>, known?: KeptAddress) {
  const lines = Object.fromEntries(
    LINES.map((line) => [line, String(sent[line] ?? known?.[line] ?? '').trim()]),
  ) as Pick<KeptAddress, (typeof LINES)[number]>;
  for (const line of LINES)
    if (!lines[line] && line !== 'street2') throw refuseField(line, 'can’t be blank');
  if (!Object.hasOwn(world.places, lines.zip_code))
    throw refuseField('zip_code', 'is not served yet');
  return lines;
}

export const readAll = (world: World, { customer }: CustomerRequest) => ({
  customer_addresses: Object.values(customer.addresses).map((one) => addressRecord(world, one)),
});

export function create(world: World, { customer, body }: CustomerRequest) {
  const lines = readLines(world, body);
  const address: KeptAddress = {
    id: world.next_ids.address++,
    ...lines,
    order_delivery_type: 'standard',
  };
  customer.addresses[address.id] = address;
  customer.default_shopping_address_id ??= address.id;
  return addressRecord(world, address);
}

/** The app sends its whole record, whose store may be the one from before a store change: it does not count. */
export function update(world: World, { customer, body, ids }: CustomerRequest) {
  const address = ownAddress(customer, ids[0]);
  Object.assign(address, readLines(world, body, address));
  const { order_delivery_type, pickup_store_location_id } = body as Partial<KeptAddress>;
  if (order_delivery_type) address.order_delivery_type = order_delivery_type;
  if (pickup_store_location_id !== undefined)
    address.pickup_store_location_id = pickup_store_location_id;
  return addressRecord(world, address);
}

export function remove(_: World, { customer, ids }: CustomerRequest) {
  const { id } = ownAddress(customer, ids[0]);
  if (id === customer.default_shopping_address_id)
    throw refuse(422, 'The address you shop for cannot be deleted.');
  delete customer.addresses[id];
}
