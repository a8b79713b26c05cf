import { advanceOrder } from '../orders/advanceOrder';
import { type Entry, linesOfList, withAdded } from '../orders/editLines';
import { productLines } from '../orders/orderLines';
import { isUpcoming, orderRecord, ownOrder, zoneOfOrder } from '../orders/orderRecord';
import { readTip } from '../orders/readTip';
import { repriceOrder, setTip } from '../orders/repriceOrder';
import { timeSlots } from '../orders/timeSlots';
import type { KeptOrderLine } from '../pay/kept';
import { refuse } from '../refuse';
import type { CustomerRequest } from '../request';
import { isAlcohol } from '../shop/isAlcohol';
import type { KeptOrder, World } from '../world';

function editableOrder(world: World, { customer, ids }: CustomerRequest) {
  const order = ownOrder(world, customer, ids[0]);
  if (!order.editable) throw refuse(422, 'This order can no longer be changed.');
  return order;
}

function entriesOf({ body: { products } }: CustomerRequest) {
  if (!Array.isArray(products)) throw refuse(422, 'Please name the products.');
  return products as Entry[];
}

function saveLines(world: World, order: KeptOrder, lines: KeptOrderLine[]) {
  if (!lines.length) throw refuse(422, 'An order needs at least one item. Cancel it instead.');
  order.order_lines = lines;
  repriceOrder(world, order);
  return orderRecord(world, order);
}

export function add(world: World, request: CustomerRequest) {
  const order = editableOrder(world, request);
  let lines = order.order_lines;
  for (const entry of entriesOf(request)) lines = withAdded(world, order, lines, entry);
  return saveLines(world, order, lines);
}

export function replaceLines(world: World, request: CustomerRequest) {
  const order = editableOrder(world, request);
  return saveLines(world, order, linesOfList(world, order, entriesOf(request)));
}

export function cancel(world: World, request: CustomerRequest) {
  const order = editableOrder(world, request);
  advanceOrder(world, order.id, 'cancelled');
  return orderRecord(world, order);
}

export function changeTip(world: World, { customer, ids, body }: CustomerRequest) {
  const order = ownOrder(world, customer, ids[0]);
  if (!isUpcoming(order) || order.is_tip_closed)
    throw refuse(405, 'The tip of this order can no longer be changed.');
  setTip(order, readTip(body.tip));
  order.pretip = order.tip > 0;
  return { ...orderRecord(world, order), tip: order.tip };
}

export function reschedule(world: World, { customer, ids, query }: CustomerRequest) {
  const order = ownOrder(world, customer, ids[0]);
  const deadline = order.reschedulable_by_end_time;
  if (!isUpcoming(order) || !deadline || Date.parse(deadline) <= Date.now())
    throw refuse(422, 'This order can no longer be rescheduled.');
  const hasAlcohol = productLines(order.order_lines).some(({ product }) => isAlcohol(product));
  const slot = timeSlots(world.stores[order.store_id], zoneOfOrder(world, order), hasAlcohol).find(
    ({ time_slot_id }) => time_slot_id === Number(query.time_slot_id),
  );
  if (!slot?.available) throw refuse(422, 'This window is no longer available.');
  order.time_start = slot.start_time;
  order.time_end = slot.end_time;
}
