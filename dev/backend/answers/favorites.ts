import type { FavoritesGroup } from '../records/offers';
import type { Id } from '../records/people';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import { findProduct } from '../shop/productRecord';
import { type Shop, shopOf } from '../shop/shopOf';
import type { KeptGroup, World } from '../world';

/** What everybody begins with: the app lets nobody without a group make one. */
export const firstGroup = (id: Id): KeptGroup => ({
  id,
  title: 'Favorites',
  description: '',
  products: [],
});

/** Groups are the customer's; of their products a store shows those that it sells. */
const groupRecord = (world: World, shop: Shop | undefined, group: KeptGroup): FavoritesGroup => ({
  ...group,
  context: { group_key: `group-${group.id}` },
  products: group.products.flatMap(({ product_id, quantity }) => {
    const product = shop && findProduct(world, shop, product_id);
    return product ? { ...product, quantity } : [];
  }),
});

function ownGroup({ customer, ids }: CustomerRequest) {
  const group = customer.favorites.find(({ id }) => id === Number(ids[0]));
  if (!group) throw refuse(404);
  return group;
}

/** The app asks as soon as it knows the customer, who may not have a store yet. */
export function readAll(world: World, request: CustomerRequest) {
  const { store_id, favorites } = request.customer;
  const shop = store_id ? shopOf(world, request) : undefined;
  return favorites.map((group) => groupRecord(world, shop, group));
}

export function create(world: World, request: CustomerRequest) {
  const shop = shopOf(world, request);
  const sent = request.body as {
    title?: string;
    description?: string;
    products?: { id: Id; quantity?: number }[];
  };
  if (!sent.title?.trim()) throw refuse(422, 'Please name the group.');
  const group: KeptGroup = {
    id: world.next_ids.favorites_group++,
    title: sent.title,
    description: sent.description ?? '',
    products: (sent.products ?? []).map(({ id, quantity }) => ({
      product_id: Number(id),
      quantity: quantity || 1,
    })),
  };
  request.customer.favorites.push(group);
  return groupRecord(world, shop, group);
}

export function remove(_: World, request: CustomerRequest) {
  const { customer } = request;
  const group = ownGroup(request);
  if (customer.favorites.length === 1) throw refuse(422, 'The last group cannot be deleted.');
  customer.favorites = customer.favorites.filter((one) => one !== group);
}

/** Adds a product or sets its quantity; 0 takes it out. */
export function setQuantity(world: World, request: CustomerRequest) {
  const shop = shopOf(world, request);
  const group = ownGroup(request);
  const product_id = Number(request.ids[1]);
  const quantity = Number(request.body.quantity);
  if (!world.products[product_id]) throw refuse(404);
  if (!(quantity >= 0)) throw refuse(422, 'This quantity is not valid.');
  const known = group.products.find((one) => one.product_id === product_id);
  if (!quantity) group.products = group.products.filter((one) => one !== known);
  else if (known) known.quantity = quantity;
  else group.products.push({ product_id, quantity });
  return groupRecord(world, shop, group);
}
