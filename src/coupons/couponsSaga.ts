import { fork } from 'redux-saga/effects';
import { isCartKnown } from '../cart/cartCache';
import { explainFailure } from '../net/explainFailure';
import { FetchService } from '../net/FetchService';
import { settle } from '../net/settle';
import { followShop } from '../shopping/followShop';
import { getCartShop } from '../shopping/shopSelectors';
import { CART, COUPONS, FETCH_ORDERS, OPEN_ORDERS } from '../state/actionTypes';
import type { ActionOf } from '../state/AppAction';
import { put, select, takeEvery } from '../state/effects';
import { callInSession } from '../state/inSession';
import { takeLoads } from '../state/takeLoads';
import { isOrder } from './Basket';
import type { ServerCoupon } from './CouponRecord';
import { postClipCoupon } from './couponsRequests';
import { getBasket } from './couponsSelectors';
import { getCouponProgress, recalculateCart, recalculateOrder } from './progress/progressSaga';

function* clipCoupon({ payload: { coupon_id } }: ActionOf<typeof COUPONS.CLIP_COUPON_REQUEST>) {
  const basket = yield* select(getBasket);
  const clip = postClipCoupon(coupon_id, FetchService.getContextParams());
  // Clipping twice is clipping once: the same request tells whether the first has arrived.
  const { made, error } = yield* settle<{ clipped_coupons?: ServerCoupon[] | null }>(clip, {
    read: clip,
    find: (answer) => answer,
  });
  if (error) {
    yield* put({ type: COUPONS.COUPON_CLIP_FAILURE, payload: { coupon_id, error } });
    yield* callInSession(explainFailure, error);
    return;
  }
  const clipped_coupons = made.clipped_coupons ?? [];
  yield* put({
    type: COUPONS.COUPON_CLIP_SUCCESS,
    payload: { clipped_coupons, coupon_id, basket },
  });
}

function* addCouponsToStore({ payload }: ActionOf<typeof COUPONS.ADD_COUPONS_TO_STORE>) {
  const basket = payload.basket ?? (yield* select(getBasket));
  yield* put({
    type: COUPONS.ADD_COUPONS_TO_STORE_WITH_CONTEXT,
    payload: { coupons: payload.coupons, basket },
  });
}

/** Whoever comes to a cart is told of its coupons before it has been read. */
function* followCart() {
  if (isCartKnown()) yield* recalculateCart();
}

export function* couponsSaga() {
  yield* takeEvery(COUPONS.CLIP_COUPON_REQUEST, clipCoupon);
  yield* takeEvery(COUPONS.ADD_COUPONS_TO_STORE, addCouponsToStore);
  yield* takeLoads(
    {
      asks: [],
      changes: [COUPONS.COUPONS_PROGRESS_REQUEST],
      subjectOf: ({ payload }) => payload.basket,
    },
    getCouponProgress,
  );
  yield fork(followShop, getCartShop, recalculateCart);
  yield* takeEvery(CART.CART_SUCCESS, followCart);
  yield* takeEvery(COUPONS.COUPON_CLIP_SUCCESS, ({ payload }) =>
    isOrder(payload.basket) ? recalculateOrder() : recalculateCart(),
  );
  yield* takeEvery(
    [
      FETCH_ORDERS.FETCH_ORDER_SUCCESS,
      OPEN_ORDERS.ADD_TO_ORDER_SUCCESS,
      OPEN_ORDERS.UPDATE_UPCOMING_ORDER_SUCCESS,
    ],
    recalculateOrder,
  );
}
