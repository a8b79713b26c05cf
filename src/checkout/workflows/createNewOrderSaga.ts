import { call, race, take } from 'redux-saga/effects';
import { type ApiCallResult, callApi } from '../../net/callApi';
import { explainFailure } from '../../net/explainFailure';
import { normalizeOrder } from '../../orders/normalizeOrder';
import type { ServerOrder } from '../../orders/ServerOrder';
import { GROCERY_STORE, NEW_ORDER } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { callBack } from '../../state/callBack';
import { put } from '../../state/effects';
import { callInSession } from '../../state/inSession';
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

function* askForPrice(order: NewOrderRequest) {
  const request = yield* callInSession(requests.createOrder, order);
  return yield* callApi<Price>({ request, includeStoreParams: true });
}
