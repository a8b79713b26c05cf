import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { settle } from '../../net/settle';
import { promptForAppReview } from '../../notifications/promptForAppReview';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put } from '../../state/effects';
import { isEqual } from '../../state/isEqual';
import type { RatingTag } from '../OrderRecord';
import type { OrderRating, StoredRating, updateOrderRating } from '../ordersActions';
import { fetchOrder, postRating } from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';

export function* orderRatingUpdateSaga({ payload }: ReturnType<typeof updateOrderRating>) {
  const { successCallback, ...rating } = payload;
  const { orderId } = rating;
  const { made: stored, error } = yield* settle<StoredRating, ServerOrder>(postRating(rating), {
    read: fetchOrder(orderId),
    find: (order) => findRating(order, rating),
  });
  if (error)
    return yield* put({
      type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_FAILURE,
      payload: { orderId, error: error.payload },
    });

  AnalyticsService.track(SHOPPER_EVENTS.ORDER_RATED, buildOrderRatedAnalytics(rating));
  yield* put({
    type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_SUCCESS,
    payload: { ...stored, orderId },
  });
  void promptForAppReview(stored.shopper_rating ?? stored.rating);
  callBack(successCallback);
}

function findRating(
  { id, shopper_rating, larko_rating = 0 }: ServerOrder,
  sent: OrderRating,
): StoredRating | undefined {
  const { rating, rated_at, tags = [], comments } = shopper_rating ?? {};
  const isSame =
    rating === sent.orderRating &&
    (comments ?? '') === (sent.comments ?? '') &&
    isEqual(reasonsIn(tags), reasonsIn(sent.tags));
  if (!isSame || !rated_at) return undefined;
  return { order_id: id, shopper_rating: rating, larko_rating, rated_at, tags, comments };
}

const reasonsIn = (tags: RatingTag[]) => tags.map(({ id }) => id).sort();

const buildOrderRatedAnalytics = (rating: OrderRating) => ({
  content: 'submit_rating',
  message_name: 'ratings',
  shopper_rating: rating.orderRating,
  larko_rating: rating.larkoRating ?? 0,
  tags: rating.tags.map(({ id }) => id),
  add_custom_feedback: Boolean(rating.comments),
  order_id: rating.orderId,
});
