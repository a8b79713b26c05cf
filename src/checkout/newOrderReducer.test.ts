import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import { cardService } from '../platform/stand-ins/cardService';
import { normalizeProduct } from '../products/normalizeProduct';
import type { AppAction } from '../state/AppAction';
import { rootReducer } from '../state/rootReducer';
import { getDefaultPaymentMethod } from './checkout-screen/flow/getDefaultPaymentMethod';
import { setAlcoholAsAccepted, setEarlyDelivery, toggleDropOffAction } from './newOrderActions';
import type { CheckoutOrder } from './order/CheckoutOrder';
import { newOrderDefaults } from './order/NewOrderRequest';
import { getOrderLinesFromCartProducts } from './order/orderLines';

const wine = (quantity: number) => [
  normalizeProduct({ product_id: 16, product_type: 'normal', quantity }),
];
const request = newOrderDefaults({ order_lines: getOrderLinesFromCartProducts(wine(1)) });
const priced = (fields: Partial<CheckoutOrder> = {}): AppAction => ({
  type: 'NEW_ORDER_SUCCESS',
  payload: { order: { id: 0, status: '', ...fields }, request },
});
const after = (...actions: AppAction[]) =>
  actions.reduce(rootReducer, rootReducer(undefined, { type: 'APP_START' }));

test.each([
  [[], false, false],
  [[toggleDropOffAction(true), setEarlyDelivery(true)], false, true],
  [[toggleDropOffAction(true), setEarlyDelivery(true)], null, null],
  [[priced({ door_dropoff: null, early_delivery: null })], true, true],
])('after %j a price that says %j leaves the switches at %j', (before, sent, held) => {
  const { newOrder } = after(...before, priced({ door_dropoff: sent, early_delivery: sent }));
  expect(newOrder.order).toMatchObject({ door_dropoff: held, early_delivery: held });
});

const read = (products: ReturnType<typeof wine>) =>
  ({ type: 'CART_SUCCESS', payload: { products } }) as AppAction;
test.each([
  ['that bottle is in the cart', true, read(wine(1))],
  ['two bottles are in the cart', false, read(wine(2))],
  ['it is ordered', false, { type: 'COMPLETE_ORDER_SUCCESS', payload: { orderId: 1 } } as const],
])('terms were accepted for one bottle; when %s they count: %j', (_, isAccepted, next) => {
  expect(after(priced(), setAlcoholAsAccepted(), next).newOrder.alcoholAccepted).toBe(isAccepted);
});

const card = { id: 2 };
const leftByApplePay: PaymentMethodRecord = { id: 1, stripe_tokenization_method: 'apple_pay' };
test.each([
  ['apple_pay', true, [card], { stripe_tokenization_method: 'apple_pay' }],
  ['apple_pay', false, [leftByApplePay, card], card],
  ['card', true, [leftByApplePay, card], card],
  ['google_pay', false, [leftByApplePay], null],
] as const)('last paid by %s, native pay here: %j, cards %j', (last, isNative, cards, method) => {
  jest.spyOn(cardService, 'canPayNatively').mockReturnValue(isNative);
  const state = after(priced({ last_payment_method: last, availableCreditCards: [...cards] }));
  expect(getDefaultPaymentMethod(state)).toEqual(method);
});
