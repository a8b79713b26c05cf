import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { getOrderTipValue } from '../../checkout/orderAmounts';
import {
  buildShopperTippedForOrderReceipt,
  buildShopperTipUpdatedForOrderReceipt,
} from '../../checkout/tipAnalytics';
import { showOkAlert } from '../../components/overlays/alerts';
import { callApi } from '../../net/callApi';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put, select } from '../../state/effects';
import { TEXT } from '../../text/TEXT';
import { describeDefaultTip } from '../describeDefaultTip';
import { normalizeOrder } from '../normalizeOrder';
import { fetchOrder, type updateTip } from '../ordersActions';
import { tipOrder } from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';

const SOURCE = 'after_delivery';

export function* orderTipUpdateSaga({ payload }: ReturnType<typeof updateTip>) {
  const { order, tip, isCustomTip } = payload;
  const { response, error } = yield* callApi<Partial<ServerOrder>>({
    request: tipOrder(order.id, { tip }),
  });
  if (error) {
    yield* put({
      type: DELIVERED_ORDERS.ORDER_TIP_UPDATE_FAILURE,
      payload: { error: error.payload },
    });
    void showOkAlert({ title: TEXT.ERROR, body: describeFailure(error) });
    return;
  }

  const tipped = normalizeOrder({ ...order, ...response.body });
  yield* put({ type: DELIVERED_ORDERS.ORDER_TIP_UPDATE_SUCCESS, payload: { order: tipped } });
  // The answer need not hold the new sums, which the receipt shows.
  yield* put(fetchOrder(order.id));
  callBack(payload.successCallback);

  const formerTip = getOrderTipValue(order);
  if (Number(formerTip) > 0)
    AnalyticsService.track(
      SHOPPER_EVENTS.TIP_UPDATED,
      buildShopperTipUpdatedForOrderReceipt(tipped, SOURCE, formerTip, isCustomTip),
    );
  else
    AnalyticsService.track(SHOPPER_EVENTS.TIPPED, {
      ...buildShopperTippedForOrderReceipt(tipped, SOURCE, isCustomTip),
      ...(yield* select(describeDefaultTip(order))),
    });
}
