import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { callApi } from '../../net/callApi';
import { promptForAppReview } from '../../notifications/promptForAppReview';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put } from '../../state/effects';
import type { OrderRating, StoredRating, updateOrderRating } from '../ordersActions';
import { postRating } from '../ordersRequests';

export function* orderRatingUpdateSaga({ payload }: ReturnType<typeof updateOrderRating>) {
  const { successCallback, ...rating } = payload;
  const { response, error } = yield* callApi<StoredRating>({ request: postRating(rating) });
  if (error) {
    yield* put({
      type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_FAILURE,
      payload: { error: error.payload },
    });
    return;
  }

  const stored = response.body;
  AnalyticsService.track(SHOPPER_EVENTS.ORDER_RATED, buildOrderRatedAnalytics(rating));
  yield* put({
    type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_SUCCESS,
    payload: { ...stored, orderId: rating.orderId },
  });
  void promptForAppReview(stored.shopper_rating ?? stored.rating);
  callBack(successCallback);
}

const buildOrderRatedAnalytics = (rating: OrderRating) => ({
  content: 'submit_rating',
  message_name: 'ratings',
  shopper_rating: rating.orderRating,
  larko_rating: rating.larkoRating ?? 0,
  tags: rating.tags.map(({ id }) => id),
  add_custom_feedback: Boolean(rating.comments),
  order_id: rating.orderId,
});
