import type { PreferredShopper } from '../records/offers';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { Account, KeptPairing, World } from '../world';

function pairingRecord({ shoppers }: World, pairing: KeptPairing): PreferredShopper {
  const { name, image_url } = shoppers[pairing.shopper_id]!;
  return { ...pairing, name, shopper_image_url: image_url ?? undefined };
}

const pairingWith = ({ pairings }: Account, shopperId: unknown) =>
  pairings?.find(({ shopper_id }) => shopper_id === Number(shopperId));

export function readPage(world: World, { customer: { pairings = [] }, query }: CustomerRequest) {
  const [page, size] = [Number(query.page) || 1, Number(query.page_size) || 10];
  const kept = pairings.filter(({ state }) => state !== 'removed');
  return {
    favorites: kept.slice((page - 1) * size, page * size).map((one) => pairingRecord(world, one)),
    pagination: { page, total_pages: Math.ceil(kept.length / size) },
  };
}

export function read(world: World, { customer, ids }: CustomerRequest) {
  const pairing = pairingWith(customer, ids[1]);
  return { favorite: pairing && pairingRecord(world, pairing) };
}

/** A shopper has one pairing with a customer at most: one that was removed comes back. */
export function add(world: World, { customer, body }: CustomerRequest) {
  const shopper = world.shoppers[Number(body.shopper_id)];
  if (!shopper) throw refuse(404);
  const old = pairingWith(customer, shopper.id);
  customer.pairings = [
    { id: old?.id ?? world.next_ids.pairing++, shopper_id: shopper.id, state: 'requested' },
    ...(customer.pairings ?? []).filter((pairing) => pairing !== old),
  ];
}

export function remove(_: World, { customer, ids }: CustomerRequest) {
  const pairing = customer.pairings?.find(({ id }) => id === Number(ids[1]));
  if (!pairing) throw refuse(404);
  pairing.state = 'removed';
}
