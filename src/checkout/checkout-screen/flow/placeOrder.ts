import { showOkAlert } from '../../../components/overlays/alerts';
import { rememberPlace } from '../../../navigation/rememberPlace';
import { quietly } from '../../../platform/quietly';
import { cardService } from '../../../platform/stand-ins/cardService';
import { store } from '../../../state/store';
import { TEXT } from '../../../text/TEXT';
import { getSession } from '../../../user/authenticationSelectors';
import { completeNewOrder } from '../../newOrderActions';
import type { PriceFields } from '../../order/CheckoutOrder';
import type { CompleteOrderRequest } from '../../order/CompleteOrderRequest';
import { toDollars } from '../../orderAmounts';
import { paymentRequestWithNativePay } from '../../paymentRequestWithNativePay';
import { ALERT_DELAY } from '../../workflows/completeOrderSaga';
import { HAS_CHANGED } from '../../workflows/findObstacle';
import type { CheckoutFlow } from './useCheckoutFlow';

export function placeWithCard(flow: CheckoutFlow, order: CompleteOrderRequest, cardId?: number) {
  if (flow.send({ type: 'pressed', isNativePay: false }))
    send(flow, { ...order, credit_card_id: cardId }, rememberPlace());
}

/** Whatever becomes of it, the device's payment is completed or cancelled. */
export async function placeWithNativePay(
  flow: CheckoutFlow,
  order: CompleteOrderRequest,
  amounts: PriceFields['native_pay'],
) {
  if (!amounts) throw new Error('The price has no amounts for native pay');
  const total = toDollars(amounts.total_to_preapprove);
  const items = [
    ...amounts.display_values.map((line) => ({
      label: line.display_name,
      amount: String(toDollars(line.value) || 0), // "FREE" is no number
    })),
    { label: TEXT.VIEW_CHECKOUT_APPLE_PAY_LABEL, amount: String(total) },
  ];
  if (!flow.send({ type: 'pressed', isNativePay: true })) return;

  const isStillHere = rememberPlace();
  const session = getSession(store.getState());
  const token = await paymentRequestWithNativePay(total, items).catch(() => null);
  const isAuthorised = token && getSession(store.getState()) === session;
  if (isAuthorised && flow.send({ type: 'authorised' })) {
    send(flow, { ...order, card_token: token.tokenId }, isStillHere);
  } else {
    quietly(cardService.cancelNativePay);
    flow.send({ type: 'released' });
    if (isAuthorised) setTimeout(() => void showOkAlert(HAS_CHANGED), ALERT_DELAY);
  }
}

function send(flow: CheckoutFlow, order: CompleteOrderRequest, isStillHere: () => boolean) {
  const isNativePay = order.card_token !== undefined;
  function successAction() {
    flow.send({ type: isStillHere() ? 'placed' : 'released' });
    if (isNativePay) quietly(cardService.completeNativePay);
  }
  function failureAction(reason: 'failed' | 'dropped') {
    if (isNativePay) quietly(cardService.cancelNativePay);
    flow.send({ type: 'released' });
    // Card or address may have gone on another device.
    if (reason === 'failed') flow.send({ type: 'returned' });
  }

  const deliveryWindow = flow.getState().priced?.timeSlot;
  store.dispatch(
    completeNewOrder({ order, deliveryWindow, isStillHere, successAction, failureAction }),
  );
}
