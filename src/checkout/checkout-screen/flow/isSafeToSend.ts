import { cartKey, getCart } from '../../../cart/cartCache';
import { readCartAgain } from '../../../cart/cartQuery';
import { queryClient } from '../../../net/queryClient';
import { isEqual } from '../../../state/isEqual';
import type { CompleteOrderRequest } from '../../CompleteOrderRequest';
import { areSameOrderLines, getOrderLinesFromCartProducts } from '../../orderLines';
import type { CheckoutFlow } from './useCheckoutFlow';

/** For a minute the server answers the very same request with the order that it has made of it. */
const SAFE_REPEAT_MS = 50_000;

const firstSendings = new WeakMap<CheckoutFlow, { order: CompleteOrderRequest; at: number }>();

/**
 * An order that seemed to fail may have arrived, and one with another card, or a late one, would be a second.
 * Had it arrived, the server would have emptied the cart. Undefined while that cannot be read.
 */
export async function isSafeToSend(flow: CheckoutFlow, sent: CompleteOrderRequest) {
  const order = { ...sent, card_token: undefined };
  const earlier = firstSendings.get(flow);
  if (earlier) {
    if (isEqual(order, earlier.order) && Date.now() - earlier.at < SAFE_REPEAT_MS) return true;
    await readCartAgain();
    if (queryClient.getQueryState(cartKey())?.status === 'error') return undefined;
    const lines = getOrderLinesFromCartProducts(getCart().products);
    if (!areSameOrderLines(lines, order.order_lines)) return false;
  }
  firstSendings.set(flow, { order, at: Date.now() });
  return true;
}
