import { AnalyticsService } from '../../analytics/AnalyticsService';
import { CART_EVENTS } from '../../analytics/vocabulary';
import { isProduct, requestText } from '../../products/productKinds';
import { quantityDelta, roundQuantity } from '../../products/quantities';
import { OPEN_ORDERS } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { put, select } from '../../state/effects';
import { rememberNote } from '../../substitutions/rememberNote';
import type { OrderedProduct } from '../OrderRecord';
import { getOpenOrderId, getOpenOrderLines } from '../ordersSelectors';
import { orderLineKey } from '../record/openOrderLines';
import { admitAlcohol } from './admitAlcohol';

// A press becomes an edit of the open order at the end of the queue, where it shows at once.

const { ORDER_UPDATE_OPEN_ORDER_LINE, ORDER_DELETE_OPEN_ORDER_LINE } = OPEN_ORDERS;

export function* addToOrderSaga({ payload }: ActionOf<'ADD_TO_ORDER_REQUEST'>) {
  const { product, quantity } = payload;
  const orderId = yield* select(getOpenOrderId);
  if (!orderId || !(yield* admitAlcohol(product))) return;
  const step = roundQuantity(quantity || quantityDelta(product));
  yield* put({ type: ORDER_UPDATE_OPEN_ORDER_LINE, payload: { orderId, product, step } });
  if (!isProduct(product))
    AnalyticsService.track(CART_EVENTS.SPECIAL_REQUEST_ADDED, {
      request_text: requestText(product),
      quantity: yield* shownQuantity(product),
    });
}

export function* removeFromOrderSaga({ payload }: ActionOf<'REMOVE_FROM_ORDER_REQUEST'>) {
  const { product } = payload;
  const orderId = yield* select(getOpenOrderId);
  if (!orderId) return;
  const amount = quantityDelta(product);
  const isLast = (yield* shownQuantity(product)) <= amount;
  yield* put({
    type: isLast ? ORDER_DELETE_OPEN_ORDER_LINE : ORDER_UPDATE_OPEN_ORDER_LINE,
    payload: { orderId, product, step: -amount },
  });
}

export function* updateOpenOrderProductSaga({ payload }: ActionOf<'UPDATE_OPEN_ORDER_PRODUCT'>) {
  const { product } = payload;
  const note = product.note ?? '';
  const handBack = isProduct(product)
    ? rememberNote({ product: { ...product, note: '' }, unsavedNote: note }) // the order has the stored one
    : undefined;
  const orderId = yield* select(getOpenOrderId);
  if (!orderId || !(yield* admitAlcohol(product))) return;
  yield* put({ type: ORDER_UPDATE_OPEN_ORDER_LINE, payload: { orderId, product, note, handBack } });
}

function* shownQuantity(product: OrderedProduct) {
  const lines = yield* select(getOpenOrderLines);
  return lines[orderLineKey(product)]?.requested_qty ?? 0;
}
