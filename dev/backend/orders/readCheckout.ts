import { ownAddress } from '../answers/addresses';
import { HOUR } from '../instant';
import type { Basket } from '../pay/priceOrder';
import type { Order } from '../records/orders';
import type { DeliveryType, Id, Instant } from '../records/people';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import type { KeptLine } from '../shop/goods';
import { isAlcohol } from '../shop/isAlcohol';
import { type Shop, shopOf } from '../shop/shopOf';
import type { KeptAddress, World } from '../world';
import { orderLine, productLines } from './orderLines';
import { readTip } from './readTip';

interface SentLine {
  requested_product_id?: Id;
  requested_qty?: number;
  notes?: string;
  coupon_id?: string | null;
  requested_product_type?: 'Product' | 'CustomProduct';
  requested_product_attributes?: { description?: string };
}

/** The body of pricing and of placing; the second half comes with placing alone. */
interface SentOrder {
  customer_address_id?: Id | null;
  order_delivery_type?: DeliveryType;
  order_lines?: SentLine[];
  time_slot_id?: Id | null;
  tip?: number | null;
  promo_codes?: string[] | null;

  credit_card_id?: Id | null;
  card_token?: string;
  substitution_preference?: Order['substitution_preference'] | null;
  notes?: string;
  alcohol_terms_accepted?: boolean;
  door_dropoff?: boolean;
  early_delivery?: boolean;
  larger_delivery_window_start_time?: Instant;
  is_day_first_slot?: boolean;
  device_uuid?: string;
}

function readLine(sent: SentLine): KeptLine {
  const qty = Number(sent.requested_qty);
  const isSpecial = sent.requested_product_type === 'CustomProduct';
  const product_id = isSpecial ? undefined : Number(sent.requested_product_id);
  const name = isSpecial ? sent.requested_product_attributes?.description : undefined;
  if (!(qty > 0) || !(product_id || name)) throw refuse(422, 'An item of this order is not valid.');
  return { product_id, name, qty, note: sent.notes ?? '', coupon_id: sent.coupon_id ?? undefined };
}

/** Pricing names the store's delivery location for a pickup too; the address knows the right one. */
function atPickupPlace(world: World, shop: Shop, address: KeptAddress): Shop {
  const places = world.stores[shop.store_id]!.locations.filter(({ pickup }) => pickup);
  const place =
    places.find(({ id }) => id === shop.store_location_id) ??
    places.find(({ id }) => id === address.pickup_store_location_id);
  if (!place) throw refuse(422, 'Orders cannot be picked up at this store.');
  return { ...shop, store_location_id: place.id };
}

export type Checkout = ReturnType<typeof readCheckout>;

/** What a customer means to order, as pricing and placing both read it. */
export function readCheckout(world: World, request: CustomerRequest) {
  const sent = request.body as SentOrder;
  const address = ownAddress(request.customer, sent.customer_address_id);
  const { timezone, delivery } = world.places[address.zip_code]!;
  const isPickup = sent.order_delivery_type === 'pickup';
  const named = shopOf(world, request);
  const shop = isPickup ? atPickupPlace(world, named, address) : named;
  if (!sent.order_lines?.length) throw refuse(422, 'An order needs at least one item.');
  if (!isPickup && !delivery.includes(shop.store_id))
    throw refuse(422, 'This store does not deliver to your address.');

  const basket: Basket = {
    lines: sent.order_lines.map((line, at) => orderLine(world, shop, readLine(line), at + 1)),
    tip: readTip(sent.tip),
    promo_codes: (sent.promo_codes ?? []).map(String),
    arrival: sent.time_slot_id ? { time: sent.time_slot_id * HOUR, timezone } : undefined,
  };
  const hasAlcohol = productLines(basket.lines).some(({ product }) => isAlcohol(product));
  return { sent, shop, address, timezone, isPickup, hasAlcohol, basket };
}
