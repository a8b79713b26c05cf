import { clearOrderedCart } from '../../../cart/cartMutations';
import { duringSession } from '../../../net/duringSession';
import { quietly } from '../../../platform/quietly';
import { cardService } from '../../../platform/stand-ins/cardService';
import { store } from '../../../state/store';
import { TEXT } from '../../../text/TEXT';
import type { PriceFields } from '../../CheckoutOrder';
import type { CompleteOrderRequest } from '../../CompleteOrderRequest';
import { completeNewOrder } from '../../newOrderActions';
import { paymentRequestWithNativePay } from '../../paymentRequestWithNativePay';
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

  const token = await duringSession()(paymentRequestWithNativePay(total, items)).catch(() => null);
  if (token && flow.send({ type: 'authorised' })) {
    send(flow, { ...order, card_token: token.tokenId });
  } else {
    quietly(cardService.cancelNativePay);
    flow.send({ type: 'notPlaced' });
  }
}

function send(flow: CheckoutFlow, order: CompleteOrderRequest) {
  const isNativePay = order.card_token !== undefined;
  store.dispatch(
    completeNewOrder({
      order,
      deliveryWindow: flow.getState().priced?.timeSlot,
      successAction() {
        flow.send({ type: 'placed' });
        if (isNativePay) quietly(cardService.completeNativePay);
        clearOrderedCart();
      },
      failureAction() {
        if (isNativePay) quietly(cardService.cancelNativePay);
        flow.send({ type: 'notPlaced' });
      },
    }),
  );
}
