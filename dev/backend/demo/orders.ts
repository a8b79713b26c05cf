import { HOUR, instantAt, instantIn } from '../instant';
import { localTime } from '../localTime';
import { centsOf } from '../pay/money';
import { openOrder } from '../orders/openOrder';
import { orderLine } from '../orders/orderLines';
import { priceOrder } from '../pay/priceOrder';
import type { Id } from '../records/people';
import type { KeptLine } from '../shop/goods';
import type { KeptOrder, World } from '../world';
import { eveningIn } from './goods/eveningIn';
import { line } from './shopping';

/** A window of tomorrow, by the clock in Austin. */
function tomorrow(from: number, to: number) {
  const evening = Date.parse(eveningIn(1));
  const midnight = evening - localTime(evening, 'America/Chicago').hour * HOUR;
  return {
    time_start: instantAt(midnight + from * HOUR),
    time_end: instantAt(midnight + to * HOUR),
  };
}

const wish = (name: string, qty: number): KeptLine => ({ name, qty, note: '' });

type Details = Pick<KeptOrder, 'time_start' | 'time_end'> & Partial<KeptOrder>;

/** Paid with her default card alone: her passes, credits and promotions are still to be spent. */
function anasOrder(world: World, id: Id, wanted: KeptLine[], details: Details) {
  const customer = world.customers[1001]!;
  const shop = { customer, store_id: 1, store_location_id: 101 };
  const lines = wanted.map((one, at) => orderLine(world, shop, one, at + 1));
  const price = priceOrder(
    { ...world, promotions: {} },
    { ...shop, customer: { ...customer, passes: undefined, credits: [] } },
    { lines, tip: centsOf(details.tip ?? 0), promo_codes: [] },
  );
  return openOrder(shop, price, {
    id,
    customer_address: { ...customer.addresses[2001]! },
    credit_card_id: 901,
    notes: 'The bell is broken, please knock.',
    order_lines: lines,
    ...details,
  });
}

export function demoOrders(world: World): World['orders'] {
  const orders = [
    // With a line of every kind.
    anasOrder(
      world,
      100219,
      [
        line(10001, 3),
        line(10003, 2),
        line(10004, 1.2),
        line(10005, 1.5),
        line(10006, 0.75, { note: 'Unsalted, please' }),
        line(10023, 2, { coupon_id: 'c-102' }),
        wish('A big bunch of basil', 1),
        line(10101, 1),
      ],
      { ...tomorrow(15, 17), created_at: instantIn(-2 * HOUR), tip: 5 },
    ),
    // Was put off, and can be put off again for three hours: the app is sent to it by a link.
    anasOrder(
      world,
      100218,
      [wish('A big bunch of basil', 1), wish('Two ripe mangoes', 2), line(10016, 1)],
      {
        ...tomorrow(17, 18),
        created_at: instantIn(-30 * HOUR),
        rescheduled: true,
        reschedulable_by_end_time: instantIn(3 * HOUR),
      },
    ),
  ];
  return Object.fromEntries(orders.map((order) => [order.id, order]));
}

export const demoShoppers = (): World['shoppers'] => ({
  31: {
    id: 31,
    name: 'Ana Ruiz',
    image_url: '/media/240x240/ana-ruiz.png',
    chosen_name: 'Annie',
    chosen_name_entered: true,
    last_name: 'Ruiz',
  },
});
