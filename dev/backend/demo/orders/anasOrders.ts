import { DAY, HOUR, instantIn } from '../../instant';
import { boughtLines, fillWith } from '../../orders/fillLines';
import { shopOfOrder } from '../../orders/orderRecord';
import { repriceOrder } from '../../orders/repriceOrder';
import type { KeptLine } from '../../shop/goods';
import { productRecord } from '../../shop/productRecord';
import type { KeptOrder, World } from '../../world';
import { line } from '../shopping';
import { demoOrder, type Details, rated, windowAfter, windowIn, wish } from './demoOrder';

const EVERY_KIND = [
  line(10001, 3),
  line(10003, 2),
  line(10004, 1.2),
  line(10005, 1.5),
  line(10006, 0.75, { note: 'Unsalted, please' }),
  line(10023, 2, { coupon_id: 'c-102' }),
  wish('A big bunch of basil'),
  line(10101, 1),
];
const EVERY_OUTCOME = [
  line(10001, 2),
  line(10019, 1),
  line(10010, 1),
  line(10025, 1),
  line(10037, 1),
  line(10038, 1),
  line(10008, 2),
  wish('A ripe avocado'),
];
const WISHES = [wish('A big bunch of basil'), wish('Two ripe mangoes', 2), line(10016, 1)];
const TEA = [line(10025, 2), line(10013, 1)];
const BREAKFAST = [line(10002, 2), line(10020, 1), line(10004, 2), line(10012, 2), line(10008, 1)];
const SUPPER = [line(10014, 2), line(10034, 1), line(10035, 1), line(10027, 3)];

const putOff = (hoursLeft?: number) => ({
  rescheduled: true,
  reschedulable_by_end_time: hoursLeft ? instantIn(hoursLeft * HOUR) : null,
});
const PICKUP = { shop_only: true, store_location_id: 102 };
const delivered = (daysAgo: number, stars: number) => ({
  status: 'delivered' as const,
  ...windowIn(-daysAgo, 16),
  ...rated(stars, instantIn(-(daysAgo - 1) * DAY)),
});

const ordersToMake = (): [KeptLine[], Details][] => [
  [EVERY_KIND, { id: 100219, ...windowIn(1, 15, 17), created_at: instantIn(-2 * HOUR), tip: 5 }],
  [WISHES, { id: 100218, ...windowIn(1, 17), ...putOff(3) }],
  [SUPPER, { id: 100217, ...windowIn(2, 9), ...putOff() }],
  [BREAKFAST, { id: 100216, ...windowIn(2, 14), ...putOff(-0.1), is_tip_closed: true }],
  [TEA, { id: 100215, ...windowAfter(4), status: 'claimed' }],
  [SUPPER, { id: 100214, ...windowAfter(3), status: 'claimed', editable: false }],
  [BREAKFAST, { id: 100213, ...windowAfter(2), status: 'shopping' }],
  [
    SUPPER,
    { id: 100212, ...windowAfter(1), status: 'processed', early_delivery: true, shopper: 32 },
  ],
  [BREAKFAST, { id: 100211, ...windowIn(1, 10), ...PICKUP }],
  [TEA, { id: 100210, ...windowAfter(0), ...PICKUP, status: 'ready for pickup' }],
  [TEA, { id: 100209, ...windowIn(4, 11), status: 'creating by admin' }],
  [
    EVERY_OUTCOME,
    {
      id: 100208,
      ...windowIn(-1, 11),
      status: 'delivered',
      substitution_preference: 'do_not_substitute',
    },
  ],
  [BREAKFAST, { id: 100207, ...delivered(6, 4), tip: 3, shopper: 33 }],
  [[line(10001, 1)], { id: 100206, ...delivered(13, 5), store_id: 2, store_location_id: 201 }],
  [SUPPER, { id: 100205, ...delivered(20, 5), ...PICKUP }],
  [[], { id: 100204, ...delivered(27, 5) }],
  [TEA, { id: 100203, ...windowIn(-34, 9), status: 'cancelled' }],
  [SUPPER, { id: 100202, ...windowIn(-41, 18), status: 'returned' }],
  [BREAKFAST, { id: 100201, ...windowIn(-48, 13), status: 'abandoned' }],
];

/** What a shopper can make of a line, each on one line of `EVERY_OUTCOME`. */
function addOutcomes(world: World, order: KeptOrder) {
  const product = (id: number) => productRecord(world, shopOfOrder(world, order), id);
  const [, flakes, , tea, , cheddar, , avocado] = order.order_lines;
  fillWith(flakes!, product(10020));
  flakes!.substituted = true;
  tea!.customer_order_line_feedback = { reason: 'Damaged item' };
  cheddar!.requested_product = { ...product(10038), price: 4.8 };
  fillWith(cheddar!, cheddar!.requested_product);
  fillWith(avocado!, product(10027));
  order.substitution_preference = 'contact_me';
  repriceOrder(world, order, boughtLines(order));
}

/** One in every state that an order can be in. */
export function anasOrders(world: World) {
  const notes = 'The bell is broken, please knock.';
  const orders = ordersToMake().map(([lines, details]) =>
    demoOrder(world, 1001, lines, { notes, ...details }),
  );
  addOutcomes(
    world,
    orders.find(({ id }) => id === 100208)!,
  );
  return orders;
}
