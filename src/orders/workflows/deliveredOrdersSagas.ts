import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { takeEvery, takeLeading } from '../../state/effects';
import { orderFeedbackSaga } from '../item-feedback/orderFeedbackSaga';
import { orderRatingUpdateSaga } from '../rating/orderRatingUpdateSaga';
import { addEntireOrderToCartSaga } from '../reorder/addEntireOrderToCartSaga';
import { orderTipUpdateSaga } from '../tip/orderTipUpdateSaga';

/** What a customer does once the order has come. A second tip, rating or reorder meanwhile is a double tap; a second report is about another item. */
export function* deliveredOrdersSagas() {
  yield* takeEvery(DELIVERED_ORDERS.ORDER_FEEDBACK_REQUEST, orderFeedbackSaga);
  yield* takeLeading(DELIVERED_ORDERS.ORDER_TIP_UPDATE_REQUEST, orderTipUpdateSaga);
  yield* takeLeading(DELIVERED_ORDERS.ORDER_RATING_UPDATE_REQUEST, orderRatingUpdateSaga);
  yield* takeLeading(DELIVERED_ORDERS.ADD_ENTIRE_ORDER_TO_CART_REQUEST, addEntireOrderToCartSaga);
}
