import { FETCH_ORDERS, OPEN_ORDERS } from '../state/actionTypes';
import { put, select, takeEvery, takeLatest, takeLeading } from '../state/effects';
import { takeInSession } from '../state/inSession';
import { alertFailure } from './editing/alertFailure';
import { cancelOrderSaga } from './editing/cancelOrderSaga';
import { editTooLateSaga } from './editing/editTooLateSaga';
import {
  addToOrderSaga,
  removeFromOrderSaga,
  updateOpenOrderProductSaga,
} from './editing/queueEditSagas';
import { sendEditsSaga } from './editing/sendEditsSaga';
import { updateOpenOrderTipSaga } from './editing/updateOpenOrderTipSaga';
import { fetchOrder } from './ordersActions';
import { getIsOrderLoading, getOpenOrderId } from './ordersSelectors';

const QUEUED = [OPEN_ORDERS.ORDER_UPDATE_OPEN_ORDER_LINE, OPEN_ORDERS.ORDER_DELETE_OPEN_ORDER_LINE];
const FAILED = [OPEN_ORDERS.ADD_TO_ORDER_FAILURE, OPEN_ORDERS.UPDATE_UPCOMING_ORDER_FAILURE];

export function* openOrdersSagas() {
  yield* takeEvery(OPEN_ORDERS.ADD_TO_ORDER_REQUEST, addToOrderSaga);
  yield* takeEvery(OPEN_ORDERS.REMOVE_FROM_ORDER_REQUEST, removeFromOrderSaga);
  yield* takeEvery(OPEN_ORDERS.UPDATE_OPEN_ORDER_PRODUCT, updateOpenOrderProductSaga);
  yield* takeLeading(QUEUED, sendEditsSaga);
  yield* takeEvery(FAILED, ({ payload }) => reload(payload.orderId));
  // Presses that fail while the alert is on its way do not get one each.
  yield* takeLeading(FAILED, ({ payload }) => alertFailure(payload.error));
  yield* takeLeading(OPEN_ORDERS.ORDER_EDIT_TOO_LATE, editTooLateSaga);
  yield* takeLeading(OPEN_ORDERS.ORDER_CANCEL_REQUEST, cancelOrderSaga);
  yield* takeLatest(OPEN_ORDERS.UPDATE_OPEN_ORDER_TIP_REQUEST, updateOpenOrderTipSaga);
}

/** The server may have made an edit whose answer was lost, or have closed the order. */
function* reload(orderId: number) {
  // This load would take the place of the one that the customer, now at another order, is waiting for.
  while (orderId !== (yield* select(getOpenOrderId)) && (yield* select(getIsOrderLoading)))
    yield* takeInSession(FETCH_ORDERS.FETCH_ORDER_SUCCESS, FETCH_ORDERS.FETCH_ORDER_FAILURE);
  yield* put(fetchOrder(orderId));
}
