import { HOUR, instantAt } from '../../instant';
import { localTime } from '../../localTime';
import { assignShopper, moveOn } from '../../orders/advanceOrder';
import { openOrder } from '../../orders/openOrder';
import { orderLine } from '../../orders/orderLines';
import { destination } from '../../orders/placeOrder';
import { centsOf } from '../../pay/money';
import { priceOrder } from '../../pay/priceOrder';
import type { Id } from '../../records/people';
import type { KeptLine } from '../../shop/goods';
import type { KeptOrder, World } from '../../world';
import { eveningIn } from '../goods/eveningIn';

/** A window so many days from today, by the clock in Austin. */
export function windowIn(days: number, from: number, to = from + 1) {
  const evening = Date.parse(eveningIn(days));
  const midnight = evening - localTime(evening, 'America/Chicago').hour * HOUR;
  return {
    time_start: instantAt(midnight + from * HOUR),
    time_end: instantAt(midnight + to * HOUR),
  };
}

/** The hour that begins so many hours after the present one. */
export function windowAfter(hours: number) {
  const start = (Math.floor(Date.now() / HOUR) + hours) * HOUR;
  return { time_start: instantAt(start), time_end: instantAt(start + HOUR) };
}

export const wish = (name: string, qty = 1): KeptLine => ({ name, qty, note: '' });

export const rated = (rating: number, rated_at: string): Partial<KeptOrder> => ({
  shopper_rating: { rating, tags: [], comments: '', rated_at, rateable: false },
  tippable: false,
  has_tipped: true,
  report_problem_able: false,
});

export type Details = Pick<KeptOrder, 'id' | 'time_start' | 'time_end'> &
  Partial<KeptOrder> & { shopper?: Id };

/** Paid with the default card alone: the customer's passes, credits and promotions are still to be spent. */
export function demoOrder(world: World, customerId: Id, wanted: KeptLine[], given: Details) {
  const { status = 'open', shopper, ...details } = given;
  const customer = world.customers[customerId]!;
  const { store_id = customer.store_id!, store_location_id = customer.store_location_id! } = given;
  const shop = { customer, store_id, store_location_id };
  const address = customer.addresses[customer.default_shopping_address_id!]!;
  const lines = wanted.map((one, at) => orderLine(world, shop, one, at + 1));
  const price = priceOrder(
    { ...world, promotions: {} },
    { ...shop, customer: { ...customer, passes: undefined, credits: [] } },
    { lines, tip: centsOf(details.tip ?? 0), promo_codes: [] },
  );
  const start = Date.parse(details.time_start);
  const order = openOrder(shop, price, {
    created_at: instantAt(Math.min(start - 20 * HOUR, Date.now() - 3 * HOUR)),
    customer_address: destination(world, { shop, address, isPickup: !!details.shop_only }),
    credit_card_id: customer.cards![0]!.id,
    order_lines: lines,
    ...details,
  });

  if (status === 'creating by admin') Object.assign(order, { status, editable: false });
  else if (status !== 'open') moveOn(world, order, status);
  if (shopper) assignShopper(world, order, shopper);
  if (order.delivered_at) order.delivered_at = instantAt(Math.min(start + HOUR / 3, Date.now()));
  if (order.cancelled_at) order.cancelled_at = instantAt(start - 5 * HOUR);
  return Object.assign(order, details);
}
