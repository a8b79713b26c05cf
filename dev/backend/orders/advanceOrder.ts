import { HOUR, instantAt, instantIn } from '../instant';
import { daysAfter } from '../localTime';
import type { Spent } from '../pay/kept';
import { giveBack, spend } from '../pay/spend';
import type { Order } from '../records/orders';
import type { Id, Instant } from '../records/people';
import { refuse } from '../refuse';
import type { KeptOrder, World } from '../world';
import { boughtLines, fillLines } from './fillLines';
import { zoneOfOrder } from './orderRecord';
import { repriceOrder } from './repriceOrder';
import { rewardDelivery } from './rewardDelivery';

type Status = Order['status'];
export type OrderGoal = Status | 'rescheduled';

const USUAL_SHOPPER = 31;
const ENDINGS: Status[] = ['cancelled', 'returned', 'abandoned'];

/** The statuses that an order has still before it, when all goes well. */
function wayAhead({ status, shop_only }: KeptOrder) {
  const way: Status[] = ['creating by admin', 'open', 'claimed', 'shopping', 'processed'];
  if (shop_only) way.push('ready for pickup');
  way.push('delivered');
  return way.includes(status) ? way.slice(way.indexOf(status) + 1) : [];
}

export function assignShopper({ shoppers }: World, order: KeptOrder, shopperId: Id) {
  const { id, name, image_url } = shoppers[shopperId]!;
  order.driver = { id, name, image_url };
}

/** The order keeps this much of what it was placed with; the rest returns to the wallet. */
function settle(world: World, order: KeptOrder, used: Spent) {
  const customer = world.customers[order.customer_id]!;
  giveBack(customer, order.spent);
  spend(customer, used);
  order.spent = used;
}

function reach(world: World, order: KeptOrder, status: Status) {
  order.status = status;
  order.editable = status === 'open' || status === 'claimed';
  if (status === 'claimed') assignShopper(world, order, USUAL_SHOPPER);
  if (status === 'shopping') order.mask_phone_number = '5125550177';
  if (status === 'processed') {
    fillLines(world, order);
    settle(world, order, repriceOrder(world, order, boughtLines(order)));
  }
  if (status === 'cancelled') {
    order.cancelled_at = instantIn(0);
    settle(world, order, { passes: 0, credits: [], promo_codes: [], promotions: [] });
  }
  if (status === 'delivered') {
    order.delivered_at = instantIn(0);
    order.tippable = order.report_problem_able = true;
    order.shopper_rating = { ...order.shopper_rating, rateable: true };
  }
}

/** Through every status on the way to `goal`. */
export function moveOn(world: World, order: KeptOrder, goal: Status) {
  const ahead = ENDINGS.includes(goal) ? [goal] : wayAhead(order);
  if (!ahead.includes(goal)) throw refuse(422, `The order cannot become ${goal}.`);
  for (const status of ahead.slice(0, ahead.indexOf(goal) + 1)) reach(world, order, status);
}

/** The service puts the order off by a day, and gives the customer three hours to choose otherwise. */
function putOff(world: World, order: KeptOrder) {
  const dayAfter = (instant: Instant) =>
    instantAt(daysAfter(Date.parse(instant), 1, zoneOfOrder(world, order)));
  order.time_start = dayAfter(order.time_start);
  order.time_end = dayAfter(order.time_end);
  order.rescheduled = true;
  order.reschedulable_by_end_time = instantIn(3 * HOUR);
}

/** Does a shopper's work: moves an order one status on, or through all of them up to `to`. */
export function advanceOrder(world: World, id: Id, to?: OrderGoal) {
  const order = world.orders[id];
  if (!order) throw refuse(404);
  const ahead = wayAhead(order);
  const goal = to ?? ahead[0];
  if (!goal || !ahead.length) throw refuse(422, `The order is ${order.status} already.`);

  if (goal === 'rescheduled') putOff(world, order);
  else moveOn(world, order, goal);
  if (goal === 'delivered') rewardDelivery(world, order);
  return { status: order.status };
}
