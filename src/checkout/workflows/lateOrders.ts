import { delay } from 'redux-saga/effects';
import type { CartKey } from '../../cart/cartCache';
import { refreshCart } from '../../cart/cartQuery';
import { callApi, isRefusal } from '../../net/callApi';
import { fetchOrders } from '../../orders/ordersActions';
import { fetchLastOrder } from '../../orders/ordersRequests';
import { put, select } from '../../state/effects';
import { inSession } from '../../state/inSession';
import { getPlacingStage } from '../newOrderSelectors';
import { type Circumstances, leadOn, type Placing } from './leadOn';
import type { FindOrder, LastOrder } from './sendOrder';

/** An order of which nobody could say whether it was made. */
interface Unconfirmed {
  cart: CartKey;
  find: FindOrder;
  before: Circumstances;
  payload: Placing;
}

/** Each is here as long as its `awaitLateOrder` runs, which a sign-out ends. */
const unconfirmed = new Set<Unconfirmed>();
const sentFrom = (cart: CartKey) =>
  [...unconfirmed].filter((order) => String(order.cart) === String(cart));

/** An order that stands ends the wait for all others from its cart: what is in there from now on was never ordered. */
export const forgetOrdersFrom = (cart: CartKey) =>
  sentFrom(cart).forEach((order) => unconfirmed.delete(order));

const PAUSES_S = [5, 10, 15, 30, 60, 120];

/** What nobody could confirm may yet turn up, and is then an order like any other. */
export function* awaitLateOrder(order: Unconfirmed) {
  unconfirmed.add(order);
  try {
    let isOffline = false;
    for (let looks = 0; looks < PAUSES_S.length || isOffline; looks++) {
      yield* inSession(delay((PAUSES_S[looks] ?? PAUSES_S.at(-1)!) * 1000));
      const { late, error } = yield* look([order]);
      if (!unconfirmed.has(order)) return;
      // The next press knows its own order, which may be just like this one.
      const isPressedAgain = (yield* select(getPlacingStage)) === 'running';
      if (late && !isPressedAgain) {
        forgetOrdersFrom(order.cart);
        yield* leadOn(late.made, order.before, order.payload);
        return;
      }
      isOffline = !!error && !error.status;
      yield* put(fetchOrders());
      void refreshCart();
    }
  } finally {
    unconfirmed.delete(order);
  }
}

/**
 * Before another order from the same cart: the earlier one if it has turned up, or why nobody can say; nothing if the
 * new one is to be sent.
 */
export function* lookForEarlier(cart: CartKey) {
  const earlier = sentFrom(cart);
  if (!earlier.length) return undefined;
  const { late, error } = yield* look(earlier);
  if (late) forgetOrdersFrom(cart);
  return late || (error && !isRefusal(error)) ? { late, error } : undefined;
}

function* look(orders: Unconfirmed[]) {
  const { response, error } = yield* callApi<LastOrder>({ request: fetchLastOrder() });
  if (error) return { error };
  for (const order of orders) {
    const made = order.find(response.body);
    if (made) return { late: { ...order, made } };
  }
  return {};
}
