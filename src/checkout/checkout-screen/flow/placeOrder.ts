import { cartKey, getCart } from '../../../cart/cartCache';
import { clearOrderedCart } from '../../../cart/cartMutations';
import { showOkAlert } from '../../../components/overlays/alerts';
import { rememberPlace } from '../../../navigation/rememberPlace';
import { FetchService } from '../../../net/FetchService';
import { reloadQueries } from '../../../net/reloadQueries';
import { quietly } from '../../../platform/quietly';
import { cardService } from '../../../platform/stand-ins/cardService';
import { store } from '../../../state/store';
import { TEXT } from '../../../text/TEXT';
import { getSession } from '../../../user/authenticationSelectors';
import { completeNewOrder } from '../../newOrderActions';
import type { PriceFields } from '../../order/CheckoutOrder';
import type { CompleteOrderRequest } from '../../order/CompleteOrderRequest';
import { areSameOrderLines, getOrderLinesFromCartProducts } from '../../order/orderLines';
import { paymentRequestWithNativePay } from '../../paymentRequestWithNativePay';
import { ALERT_DELAY } from '../../workflows/completeOrderSaga';
import type { CheckoutFlow } from './useCheckoutFlow';

export function placeWithCard(flow: CheckoutFlow, order: CompleteOrderRequest, cardId?: number) {
  if (flow.send({ type: 'pressed', isNativePay: false }))
    send(flow, { ...order, credit_card_id: cardId });
}

/** Whatever becomes of it, the device's payment is completed or cancelled. */
export async function placeWithNativePay(
  flow: CheckoutFlow,
  order: CompleteOrderRequest,
  amounts: PriceFields['native_pay'],
) {
  if (!amounts) throw new Error('The price has no amounts for native pay');
  const total = amounts.total_to_preapprove;
  const items = [
    ...amounts.display_values.map((line) => ({
      label: line.display_name,
      amount: String(line.value),
    })),
    { label: TEXT.VIEW_CHECKOUT_APPLE_PAY_LABEL, amount: String(total) },
  ];
  if (!flow.send({ type: 'pressed', isNativePay: true })) return;

  const session = getSession(store.getState());
  const token = await paymentRequestWithNativePay(total, items).catch(() => null);
  const isAuthorised = token && getSession(store.getState()) === session;
  if (isAuthorised && flow.send({ type: 'authorised' })) {
    send(flow, { ...order, card_token: token.tokenId });
  } else {
    quietly(cardService.cancelNativePay);
    flow.send({ type: 'released' });
    if (isAuthorised) setTimeout(explainCancelling, ALERT_DELAY);
  }
}

/** For whoever has paid, and so believes that the order is on its way. */
const explainCancelling = () =>
  void showOkAlert({
    title: TEXT.VIEW_CHECKOUT_CHANGED_TITLE,
    body: TEXT.VIEW_CHECKOUT_CHANGED_BODY,
  });

function send(flow: CheckoutFlow, order: CompleteOrderRequest) {
  const isNativePay = order.card_token !== undefined;
  const isStillHere = rememberPlace();
  // A link can lead to another store while the order is on its way.
  const shop = FetchService.getStoreParams();
  function successAction() {
    flow.send({ type: isStillHere() ? 'placed' : 'released' });
    if (isNativePay) quietly(cardService.completeNativePay);
    const lines = getOrderLinesFromCartProducts(getCart(cartKey(shop)).products);
    if (areSameOrderLines(lines, order.order_lines)) clearOrderedCart(shop);
    else void reloadQueries(cartKey(shop)); // what was added since is not ordered
  }
  function failureAction() {
    if (isNativePay) quietly(cardService.cancelNativePay);
    flow.send({ type: 'released' });
  }

  const deliveryWindow = flow.getState().priced?.timeSlot;
  store.dispatch(completeNewOrder({ order, deliveryWindow, successAction, failureAction }));
}
