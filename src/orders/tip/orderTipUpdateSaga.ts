import { AnalyticsService } from '../../analytics/AnalyticsService';
import { SHOPPER_EVENTS } from '../../analytics/vocabulary';
import { getOrderTipValue } from '../../checkout/orderAmounts';
import {
  buildShopperTippedForOrderReceipt,
  buildShopperTipUpdatedForOrderReceipt,
} from '../../checkout/tipAnalytics';
import { explainFailure } from '../../net/explainFailure';
import { settle } from '../../net/settle';
import { DELIVERED_ORDERS } from '../../state/actionTypes';
import { callBack } from '../../state/callBack';
import { put, select } from '../../state/effects';
import { describeDefaultTip } from '../describeDefaultTip';
import { normalizeOrder } from '../normalizeOrder';
import type { updateTip } from '../ordersActions';
import { fetchOrder, tipOrder } from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';

const SOURCE = 'after_delivery';

export function* orderTipUpdateSaga({ payload }: ReturnType<typeof updateTip>) {
  const { order, tip, isCustomTip } = payload;
  const { made, error } = yield* settle<Partial<ServerOrder>, ServerOrder>(
    tipOrder(order.id, { tip }),
    {
      read: fetchOrder(order.id),
      find: (known) =>
        known.has_tipped && Number(getOrderTipValue(known)) === tip ? known : undefined,
    },
  );
  if (error) {
    yield* put({
      type: DELIVERED_ORDERS.ORDER_TIP_UPDATE_FAILURE,
      payload: { orderId: order.id, error: error.payload },
    });
    return void explainFailure(error);
  }

  const tipped = normalizeOrder({ ...order, tip, ...made });
  yield* put({ type: DELIVERED_ORDERS.ORDER_TIP_UPDATE_SUCCESS, payload: { order: tipped } });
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
