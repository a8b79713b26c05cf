import { spawn } from 'redux-saga/effects';
import { NavigationService } from '../../navigation/NavigationService';
import { callApi } from '../../net/callApi';
import { FetchService } from '../../net/FetchService';
import { getOpenOrderId } from '../../orders/ordersSelectors';
import { getIsCurrentContextOrder } from '../../shopping/contextSelectors';
import { COUPONS } from '../../state/actionTypes';
import { put, safely, select } from '../../state/effects';
import { getUserId } from '../../user/userSelectors';
import type { CouponsProgress, Wallet } from '../CouponRecord';
import { postCouponsProgress, type ProgressScope } from '../couponsRequests';
import { getCouponsOrderWallet, getCouponsWallet } from '../couponsSelectors';
import { progressToasts } from './progressToasts';

/** Counts the recalculations of each wallet. Answers overtake each other: only that to the last one counts. */
const sent = { cart: 0, order: 0 };
/** The order whose progress the order wallet holds. */
let walletOrderId: number | undefined;

/** Asks how far the coupons are, for whatever the customer fills now. */
export function* handleGetCouponProgress() {
  if (yield* select(getIsCurrentContextOrder)) yield* getOrderCouponProgress();
  else yield* getCouponProgress();
}

/** That an order can be edited is known only from its first load, whose recalculation was still the cart's. */
export function* recalculateForEnteredOrder() {
  if (!(yield* select(getIsCurrentContextOrder))) return;
  const isEmpty = Object.keys(yield* select(getCouponsOrderWallet)).length === 0;
  if (isEmpty || (yield* select(getOpenOrderId)) !== walletOrderId) yield* getOrderCouponProgress();
}

/** Both wallets have been emptied, and the new store's cart may be cached, so that no read will follow. */
export function* recalculateAfterStoreChange() {
  sent.order++;
  if (yield* select(getIsCurrentContextOrder)) yield spawn(safely, getOrderCouponProgress);
  yield* getCouponProgress();
}

function* getCouponProgress() {
  const { user_id, store_location_id, metro_id, store_id } = FetchService.getStoreParams();
  const route = NavigationService.getCurrentRouteName();
  const answer = yield* ask('cart', { user_id, store_location_id, metro_id, store_id });
  if (!answer) return;
  const previous = yield* select(getCouponsWallet);
  yield* handleCouponProgressSuccess(answer, { previous, route, isOrderContext: false });
}

function* getOrderCouponProgress() {
  const order_id = (yield* select(getOpenOrderId)) || getOrderIdOfRoute();
  if (!order_id) return;
  const route = NavigationService.getCurrentRouteName();
  const answer = yield* ask('order', { user_id: yield* select(getUserId), order_id });
  if (!answer) return;
  // What another order had reached, this one has not lost.
  const previous = order_id === walletOrderId ? yield* select(getCouponsOrderWallet) : {};
  walletOrderId = order_id;
  yield* handleCouponProgressSuccess(answer, { previous, route, isOrderContext: true });
}

function getOrderIdOfRoute() {
  const params = NavigationService.getRouteParams();
  return params && 'orderId' in params ? Number(params.orderId) : undefined;
}

function* ask(wallet: keyof typeof sent, scope: ProgressScope) {
  const number = ++sent[wallet];
  const { response, error } = yield* callApi<CouponsProgress>({
    request: postCouponsProgress(scope),
  });
  if (number !== sent[wallet]) return undefined;
  if (response?.body?.savings) return response.body;
  yield* put({ type: COUPONS.COUPONS_PROGRESS_FAILURE, payload: error ?? response });
  return undefined;
}

interface Circumstances {
  previous: Wallet;
  /** Where the customer was when the question went out. */
  route?: string;
  isOrderContext: boolean;
}

function* handleCouponProgressSuccess(
  answer: CouponsProgress,
  { previous, route, isOrderContext }: Circumstances,
) {
  yield* put({ type: COUPONS.COUPONS_PROGRESS_SUCCESS, payload: { ...answer, isOrderContext } });
  const clipped = answer.savings.clipped_coupons ?? [];
  for (const toast of progressToasts(previous, clipped, route)) yield* put(toast);
}
