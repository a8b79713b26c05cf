import { FETCH_ORDERS, type OPEN_ORDERS } from '../state/actionTypes';
import type { OrderRecord } from './OrderRecord';

export type OrdersAction =
  | { type: typeof FETCH_ORDERS.FETCH_LAST_ORDER_REQUEST }
  | { type: typeof FETCH_ORDERS.FETCH_ORDERS_FAILURE; payload: { error: unknown } }
  | { type: typeof FETCH_ORDERS.FETCH_ORDERS_SUCCESS; payload: { orders: OrderRecord[] } }
  | {
      type: typeof FETCH_ORDERS.FETCH_ORDER_SUCCESS | typeof FETCH_ORDERS.FETCH_LAST_ORDER_SUCCESS;
      /** Without an order, the customer has none. */
      payload: { order?: OrderRecord };
    }
  | { type: typeof OPEN_ORDERS.SET_OPEN_ORDER; payload: { orderId: number } };

export const fetchLastOrder = (): OrdersAction => ({
  type: FETCH_ORDERS.FETCH_LAST_ORDER_REQUEST,
});
