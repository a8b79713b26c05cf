import { DAY, HOUR, instantAt, instantIn } from '../instant';
import { dollarsOf } from '../pay/money';
import type { Order, OrderLine } from '../records/orders';
import type { Id, Instant } from '../records/people';
import { refuse } from '../refuse';
import { lineCost } from '../shop/lineCost';
import type { KeptOrder, World } from '../world';

type Status = Order['status'];
export type OrderGoal = Status | 'rescheduled';

const ENDINGS: Status[] = ['cancelled', 'returned', 'abandoned'];

/** The statuses that an order has still before it, when all goes well. */
function wayAhead({ status, shop_only }: KeptOrder) {
  const way: Status[] = ['creating by admin', 'open', 'claimed', 'shopping', 'processed'];
  if (shop_only) way.push('ready for pickup');
  way.push('delivered');
  return way.includes(status) ? way.slice(way.indexOf(status) + 1) : [];
}

function fillAsRequested(line: OrderLine) {
  const { requested_product: product, requested_qty: qty } = line;
  line.actual_product = product;
  line.actual_product_type = line.requested_product_type;
  line.actual_qty = qty;
  line.actual_total = 'price' in product ? dollarsOf(lineCost(product, qty)) : 0;
}

function reach({ shoppers }: World, order: KeptOrder, status: Status) {
  order.status = status;
  if (status !== 'open' && status !== 'claimed') order.editable = false;
  if (status === 'claimed') {
    const { id, name, image_url } = Object.values(shoppers)[0]!;
    order.driver = { id, name, image_url };
  }
  if (status === 'shopping') order.mask_phone_number = '5125550177';
  if (status === 'processed') order.order_lines.forEach(fillAsRequested);
  if (status === 'cancelled') order.cancelled_at = instantIn(0);
  if (status === 'delivered') {
    order.delivered_at = instantIn(0);
    order.tippable = order.report_problem_able = order.shopper_rating.rateable = true;
  }
}

const dayAfter = (instant: Instant) => instantAt(Date.parse(instant) + DAY);

/** The service puts the order off by a day, and gives the customer three hours to choose otherwise. */
function putOff(order: KeptOrder) {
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

  if (goal === 'rescheduled') putOff(order);
  else if (ENDINGS.includes(goal)) reach(world, order, goal);
  else if (!ahead.includes(goal)) throw refuse(422, `The order cannot become ${goal}.`);
  else for (const status of ahead.slice(0, ahead.indexOf(goal) + 1)) reach(world, order, status);
  return { status: order.status };
}
