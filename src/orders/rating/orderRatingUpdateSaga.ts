import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { callApi } from '../../net/callApi';
import { promptForAppReview } from '../../notifications/promptForAppReview';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put, select } from '../../state/effects';
import type { OrderRating, StoredRating, updateOrderRating } from '../ordersActions';
import { fetchOrder, postRating } from '../ordersRequests';
import { getOrderById } from '../ordersSelectors';
import type { ServerOrder } from '../ServerOrder';

export function* orderRatingUpdateSaga({ payload }: ReturnType<typeof updateOrderRating>) {
  const { successCallback, ...rating } = payload;
  const { response, error } = yield* callApi<StoredRating>({ request: postRating(rating) });
  const stored: StoredRating | undefined = response?.body ?? (yield* findStored(rating));
  if (!stored) {
    yield* put({
      type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_FAILURE,
      payload: { error: error?.payload },
    });
    return;
  }

  AnalyticsService.track(SHOPPER_EVENTS.ORDER_RATED, buildOrderRatedAnalytics(rating));
  yield* put({
    type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_SUCCESS,
    payload: { ...stored, orderId: rating.orderId },
  });
  void promptForAppReview(stored.shopper_rating ?? stored.rating);
  callBack(successCallback);
}

/** A rating whose answer was lost is with the server all the same, which then refuses every repeat of it. */
function* findStored({ orderId, orderRating }: OrderRating) {
  const known = (yield* select(getOrderById(orderId)))?.shopper_rating;
  const { response } = yield* callApi<ServerOrder>({ request: fetchOrder(orderId) });
  const { shopper_rating, larko_rating = 0 } = response?.body ?? {};
  const { rating, rated_at, tags = [], comments } = shopper_rating ?? {};
  if (rating !== orderRating || !rated_at || rated_at === known?.rated_at) return undefined;
  return { order_id: orderId, shopper_rating: rating, larko_rating, rated_at, tags, comments };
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
