import { DAY, instantIn } from '../../instant';
import { addPurchases } from '../../orders/rewardDelivery';
import type { Id } from '../../records/people';
import type { Account, World } from '../../world';
import { anasPairings } from '../shoppers';
import { line } from '../shopping';
import { anasOrders } from './anasOrders';
import { demoOrder, type Details, rated, windowAfter, windowIn } from './demoOrder';

const ANA = 1001;
const ELI = 1005;
/** Cleo, Kim, Lea and Rosa. */
const NEVER_ORDERED = [1003, 1011, 1012, 1018];

/** Some 40 dollars. */
const BASKET = [
  line(10001, 2),
  line(10027, 3),
  line(10004, 2),
  line(10008, 1),
  line(10038, 1),
  line(10014, 2),
  line(10035, 1),
];

/** Delivered and rated, unless the customer is made for something else. */
function lastOrderOf(world: World, { id: customerId, order_delivery_type }: Account) {
  const id = 99300 + customerId;
  if (customerId === ELI)
    return demoOrder(world, ELI, [...BASKET, line(10005, 3), line(10101, 1)], {
      id,
      ...windowIn(1, 10),
    });
  const exceptions: Record<Id, Omit<Details, 'id'>> = {
    1002: windowAfter(0),
    1017: { ...windowIn(-1, 17), tippable: false },
  };
  const usual = { ...windowIn(-5, 17), tip: 5, ...rated(5, instantIn(-4 * DAY)) };
  return demoOrder(world, customerId, BASKET, {
    id,
    status: 'delivered',
    ...(exceptions[customerId] ?? usual),
    ...(order_delivery_type === 'pickup' && { shop_only: true, store_location_id: 102 }),
  });
}

export function addDemoOrders(world: World) {
  for (const order of anasOrders(world)) world.orders[order.id] = order;
  world.customers[ANA]!.pairings = anasPairings(world);
  for (const customer of Object.values(world.customers)) {
    if (customer.id === ANA || NEVER_ORDERED.includes(customer.id)) continue;
    const order = lastOrderOf(world, customer);
    world.orders[order.id] = order;
    addPurchases(customer, order);
  }
}
