/*
 * Asks the server how far the coupons of a basket are and turns the answer into state and toasts.
 * `recalculateCart` and `recalculateOrder` pick the basket and the scope and put a request action,
 * and `getCouponProgress` takes the payload of such an action through the call to its outcome. The
 * route travels in the action, so the toasts suit the screen at the time of the request, not of
 * the answer.
 */
import { NavigationService } from '../../navigation/NavigationService';
import { callApi, isRefusal } from '../../net/callApi';
import { FetchService } from '../../net/FetchService';
import { getOpenOrder } from '../../orders/ordersSelectors';
import { COUPONS } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { put, select } from '../../state/effects';
import { FAILED } from '../../state/takeLoads';
import { getUserId } from '../../user/userSelectors';
import type { Basket } from '../Basket';
import type { CouponsProgress } from '../CouponRecord';
import { postCouponsProgress, type ProgressScope } from '../couponsRequests';
import { getBasket, getWallet } from '../couponsSelectors';
import { progressToasts } from './progressToasts';

export function* recalculateCart() {
  // `zip` is taken out so that it is not part of the scope. Without a store nothing is requested.
  const { zip: _, ...shop } = FetchService.getStoreParams();
  if (shop.store_location_id) yield* recalculate(`cart ${shop.store_location_id}`, shop);
}

/** Coupons count for an order only while it can be edited. */
export function* recalculateOrder() {
  const order = yield* select(getOpenOrder);
  if (!order?.editable) return;
  yield* recalculate(`order ${order.id}`, {
    user_id: yield* select(getUserId),
    order_id: order.id,
  });
}

function* recalculate(basket: Basket, scope: ProgressScope) {
  // A basket that is not in use gets no route, and without one `progressToasts` returns nothing,
  // so its recalculation stays silent.
  const isInUse = basket === (yield* select(getBasket));
  const route = isInUse ? NavigationService.getCurrentRouteName() : undefined;
  yield* put({ type: COUPONS.COUPONS_PROGRESS_REQUEST, payload: { basket, scope, route } });
}

export function* getCouponProgress({
  payload: { basket, scope, route },
}: ActionOf<typeof COUPONS.COUPONS_PROGRESS_REQUEST>) {
  const { response, error } = yield* callApi<CouponsProgress | undefined>({
    request: postCouponsProgress(scope),
  });
  // An answer without `savings` is handled as a failure even when there is no error.
  const savings = response?.body?.savings;
  if (!savings) {
    yield* put({ type: COUPONS.COUPONS_PROGRESS_FAILURE, payload: error ?? response });
    return error && !isRefusal(error) ? FAILED : undefined;
  }
  // Read before the success action is put, because the toasts compare the wallet as it was with
  // the answer.
  const previous = yield* select(getWallet(basket));
  yield* put({ type: COUPONS.COUPONS_PROGRESS_SUCCESS, payload: { savings, basket } });
  const clipped = savings.clipped_coupons ?? [];
  for (const toast of progressToasts(previous, clipped, { route, basket })) yield* put(toast);
  return undefined;
}
