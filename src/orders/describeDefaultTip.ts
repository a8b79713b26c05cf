import { getCalculatedTipOptions } from '../checkout/getCalculatedTipOptions';
import { getOrderSubtotalValue } from '../checkout/orderAmounts';
import { buildDefaultTipTracking, getTipPreferenceData } from '../checkout/tipAnalytics';
import type { RootState } from '../state/rootReducer';
import { getUserId } from '../user/userSelectors';
import type { OrderRecord } from './OrderRecord';
import { getOrdersArray } from './ordersSelectors';

/** For the event of an order's first tip: which one the customer's preference would have chosen. */
export const describeDefaultTip = (order: OrderRecord) => (state: RootState) =>
  buildDefaultTipTracking(
    getOrdersArray(state).length <= 1,
    getTipPreferenceData(getUserId(state))?.position,
    undefined,
    getCalculatedTipOptions(getOrderSubtotalValue(order), true),
  );
