import { call, race, take } from 'redux-saga/effects';
import { type ApiCallResult, callApi, isGone } from '../../net/callApi';
import { explainFailure } from '../../net/explainFailure';
import { normalizeOrder } from '../../orders/normalizeOrder';
import type { ServerOrder } from '../../orders/ServerOrder';
import { GROCERY_STORE, NEW_ORDER, USER } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { callBack } from '../../state/callBack';
import { put, select } from '../../state/effects';
import { callInSession, takeInSession } from '../../state/inSession';
import { fetchUser } from '../../user/userActions';
import { getDefaultShoppingAddressId } from '../../user/userSelectors';
import * as requests from '../newOrderRequests';
import type { PriceFields } from '../order/CheckoutOrder';
import type { NewOrderRequest } from '../order/NewOrderRequest';

type Price = ServerOrder & PriceFields;

/** Has the order priced and checked. The customer moves on only with a price. */
export function* createNewOrderSaga({
  payload: { order: request, successNavigation, failureAction },
}: ActionOf<typeof NEW_ORDER.NEW_ORDER_REQUEST>): Generator<unknown, void, any> {
  const { result }: { result?: ApiCallResult<Price> } = yield race({
    result: call(askForPrice, request),
    // The former store's price must not be shown at the new one.
    hasLeftStore: take(GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS),
  });
  if (!result) {
    callBack(failureAction, 'dropped');
    return;
  }
  if (result.error) {
    yield* put({ type: NEW_ORDER.NEW_ORDER_FAILURE, payload: result.error.payload });
    callBack(failureAction, 'failed');
    yield* callInSession(explainFailure, result.error);
    return;
  }

  const order = normalizeOrder(result.response.body);
  yield* put({ type: NEW_ORDER.NEW_ORDER_SUCCESS, payload: { order, request } });
  if (successNavigation) yield* callInSession(successNavigation, order);
}

function* askForPrice(order: NewOrderRequest): Generator<unknown, ApiCallResult<Price>, any> {
  const request = yield* callInSession(requests.createOrder, order);
  const answer = yield* callApi<Price>({ request, includeStoreParams: true });
  if (!answer.error && !answer.response.body.display_values) return { error: {} }; // no price
  if (!answer.error || !isGone(answer.error)) return answer;
  // The address was deleted on another device, which shops for another one by now.
  yield* put(fetchUser());
  const outcome = yield* takeInSession(USER.USER_FETCH_SUCCESS, USER.USER_FETCH_FAILURE);
  if (outcome.type === USER.USER_FETCH_FAILURE) return outcome.payload;
  const customer_address_id = (yield* select(getDefaultShoppingAddressId)) ?? null;
  if (customer_address_id === order.customer_address_id) return answer;
  return yield* askForPrice({ ...order, customer_address_id });
}
