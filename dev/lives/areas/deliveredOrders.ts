import type { OrderRecord } from '../../../src/orders/OrderRecord';
import {
  addEntireOrderToCart,
  fetchOrder,
  submitOrderFeedback,
} from '../../../src/orders/ordersActions';
import { getOrderById, getOrdersArray } from '../../../src/orders/ordersSelectors';
import type { Area, Shown } from '../Area';
import type { Chance } from '../chance';
import { nameOf } from '../goods';
import { theWorld, want, wish } from '../ledger';
import { dispatch, goHome, open, press, state, wait, waitUntil } from '../phone/finger';
import { tell } from '../story';

const delivered = () => getOrdersArray(state()).filter(({ status }) => status === 'delivered');
/** Those that were just delivered more often. */
function pickOrder(chance: Chance) {
  const orders = delivered();
  const open = orders.filter(({ id }) => theWorld().orders[id]?.tippable);
  return chance.pick(open.length && chance() < 0.7 ? open : orders) as OrderRecord | undefined;
}

/** Its screen offers nothing before that. */
async function loadOrder(order: OrderRecord | undefined) {
  if (!order) return undefined;
  dispatch(fetchOrder(order.id));
  const find = () => getOrderById(order.id)(state());
  await waitUntil(() => find()?.order_lines?.length, 5000);
  return find()?.order_lines?.length ? find() : undefined;
}

export const deliveredOrders: Area = {
  gestures: {
    async tipAfterDelivery(chance) {
      const order = pickOrder(chance);
      if (!order || !theWorld().orders[order.id]!.tippable) return;
      await goHome();
      open('ShopperOrderTip', { orderId: order.id });
      if (!(await press(/^\$\d+.00 tip not selected/, 3000))) return;
      tell(`Tips the shopper of order ${order.id}`);
      await press('Save');
      await wait(chance.pick([100, 3000]));
    },
    async rate(chance) {
      const order = pickOrder(chance);
      if (!order || !theWorld().orders[order.id]!.shopper_rating.rateable) return;
      await goHome();
      open('OrderRating', { orderId: order.id });
      const stars = 1 + chance.below(5);
      if (!(await press(`Tap to rate your shopper ${stars} out of 5 stars.`, 3000))) return;
      tell(`Gives ${stars} stars for order ${order.id}`);
      wish(`order stars ${order.id}`, String(stars));
      await press('Submit');
      if (stars === 5 && (await press(/^(Add shopper|Skip)$/, 5000)))
        tell('Answers the question for the shopper');
    },
    async reportItem(chance) {
      const order = await loadOrder(pickOrder(chance));
      const line = order && chance.pick(order.order_lines!);
      if (!line) return;
      tell(`Reports ${nameOf(line.requested_product)} of order ${order.id}`);
      const { id, price } = line.requested_product;
      const reason = { id: 'wrong_item', listItemText: 'Wrong item', toastText: 'wrong' };
      dispatch(
        submitOrderFeedback({ order, product: { id, price, orderLineId: line.id }, reason }),
      );
    },
    async reorder(chance) {
      const order = await loadOrder(pickOrder(chance));
      if (!order) return;
      tell(`Reorders ${order.id}`);
      want('CART_BULK_ADD POST');
      dispatch(addEntireOrderToCart(order.id));
      await wait(chance.pick([100, 3000]));
    },
  },
  async look(former) {
    const ids = Object.keys(former).flatMap((what) => /^order stars (\d+)/.exec(what)?.[1] ?? []);
    for (const id of ids.length
      ? ids
      : delivered()
          .slice(-1)
          .map((order) => order.id))
      dispatch(fetchOrder(+id));
    await wait(200);
  },
  show: () => Object.assign({}, ...delivered().map(showOrder)),
};

function showOrder({ id, shopper_rating, order_lines }: OrderRecord): Shown {
  if (!order_lines) return {};
  const reports = order_lines.flatMap((line) => line.customer_order_line_feedback?.reason ?? []);
  return {
    [`order stars ${id}`]: String(shopper_rating?.rating ?? 0),
    [`order reports ${id}`]: reports.join(', '),
  };
}
