import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { takeEvery } from '../../state/effects';
import { orderFeedbackSaga } from '../item-feedback/orderFeedbackSaga';
import { orderRatingUpdateSaga } from '../rating/orderRatingUpdateSaga';
import { addEntireOrderToCartSaga } from '../reorder/addEntireOrderToCartSaga';
import { orderTipUpdateSaga } from '../tip/orderTipUpdateSaga';
import { takeOrderChanges } from './takeOrderChanges';

/** What a customer does once the order has come. */
export function* deliveredOrdersSagas() {
  yield* takeEvery(DELIVERED_ORDERS.ORDER_FEEDBACK_REQUEST, orderFeedbackSaga);
  yield* takeOrderChanges(
    DELIVERED_ORDERS.ORDER_TIP_UPDATE_REQUEST,
    'isTipping',
    orderTipUpdateSaga,
  );
  yield* takeOrderChanges(
    DELIVERED_ORDERS.ORDER_RATING_UPDATE_REQUEST,
    'isRating',
    orderRatingUpdateSaga,
  );
  yield* takeOrderChanges(
    DELIVERED_ORDERS.ADD_ENTIRE_ORDER_TO_CART_REQUEST,
    'isReordering',
    addEntireOrderToCartSaga,
    () => 'reorder', // it changes the cart
  );
}
