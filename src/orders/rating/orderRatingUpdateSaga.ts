import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { callApi, isRefusal } from '../../net/callApi';
import { settle } from '../../net/settle';
import { promptForAppReview } from '../../notifications/promptForAppReview';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put } from '../../state/effects';
import { isEqual } from '../../state/isEqual';
import { canRate } from '../canRate';
import type { RatingTag } from '../OrderRecord';
import type { OrderRating, StoredRating, updateOrderRating } from '../ordersActions';
import { fetchOrder, postRating } from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';

export function* orderRatingUpdateSaga({ payload }: ReturnType<typeof updateOrderRating>) {
  const { successCallback, tooLateCallback, ...rating } = payload;
  const { orderId } = rating;
  const { made: stored, error } = yield* settle<StoredRating, ServerOrder>(postRating(rating), {
    read: fetchOrder(orderId),
    find: (order) => {
      const known = readRating(order);
      return known && isAsSent(known, rating) ? known : undefined;
    },
  });
  if (error) {
    const other = isRefusal(error) ? yield* findOtherRating(orderId) : undefined;
    if (!other)
      return yield* put({
        type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_FAILURE,
        payload: { orderId, error: error.payload },
      });
    yield* put(ratingStored(orderId, other));
    return callBack(tooLateCallback);
  }

  AnalyticsService.track(SHOPPER_EVENTS.ORDER_RATED, buildOrderRatedAnalytics(rating));
  yield* put(ratingStored(orderId, stored));
  void promptForAppReview(stored.shopper_rating ?? stored.rating);
  callBack(successCallback);
}

const ratingStored = (orderId: number, stored: StoredRating) => ({
  type: DELIVERED_ORDERS.ORDER_RATING_UPDATE_SUCCESS,
  payload: { ...stored, orderId },
});

/** The server takes one rating: another device may have given it. */
function* findOtherRating(orderId: number) {
  const { response } = yield* callApi<ServerOrder>({ request: fetchOrder(orderId) });
  return response && !canRate(response.body) ? readRating(response.body) : undefined;
}

function readRating(order: ServerOrder): StoredRating | undefined {
  const { id, shopper_rating, larko_rating = 0 } = order;
  const { rated_at, tags = [], comments } = shopper_rating ?? {};
  const stars = shopper_rating?.rating || order.rating?.rating;
  return stars
    ? { order_id: id, shopper_rating: stars, larko_rating, rated_at, tags, comments }
    : undefined;
}

const isAsSent = ({ shopper_rating, comments, tags }: StoredRating, sent: OrderRating) =>
  shopper_rating === sent.orderRating &&
  (comments ?? '') === (sent.comments ?? '') &&
  isEqual(reasonsIn(tags), reasonsIn(sent.tags));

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
