import {
  APP_LIFECYCLE,
  DELIVERED_ORDERS,
  FETCH_ORDERS,
  OPEN_ORDERS,
} from '../../state/actionTypes';
import type { AppAction } from '../../state/AppAction';
import { type AboutOrder, getOrderId, MISSING_ORDER_LINES } from '../ordersActions';

/** How the customer's dealings with one order stand. */
export interface OrderProgress {
  load?: 'running' | 'done' | 'failed' | 'without lines';
  /** A removal or a note has its turn. */
  isSendingList?: boolean;
  isTipping?: boolean;
  isCancelling?: boolean;
  isReordering?: boolean;
  isRating?: boolean;
  hasRatingError?: boolean;
}
type ProgressOfAll = Record<number, OrderProgress>;

/** Each order has its own: what runs for one moves neither the screen nor the buttons of another. */
export function progressReducer(all: ProgressOfAll, action: AppAction): ProgressOfAll {
  const step = (about: AboutOrder, progress: OrderProgress) => {
    const id = getOrderId(about);
    return { ...all, [id]: { ...all[id], ...progress } };
  };
  switch (action.type) {
    case APP_LIFECYCLE.APP_START:
      return {};
    case FETCH_ORDERS.FETCH_ORDER_REQUEST:
      return action.payload.isBehind ? all : step(action, { load: 'running' });
    case FETCH_ORDERS.FETCH_ORDER_SUCCESS:
      return step(action, { load: 'done' });
    case FETCH_ORDERS.FETCH_ORDER_FAILURE: {
      const hasNoLines = action.payload.error === MISSING_ORDER_LINES;
      return step(action, { load: hasNoLines ? 'without lines' : 'failed' });
    }
    case OPEN_ORDERS.UPDATE_UPCOMING_ORDER_REQUEST:
      return step(action, { isSendingList: true });
    case OPEN_ORDERS.UPDATE_UPCOMING_ORDER_SUCCESS:
    case OPEN_ORDERS.UPDATE_UPCOMING_ORDER_FAILURE:
      return step(action, { isSendingList: false });
    case OPEN_ORDERS.UPDATE_OPEN_ORDER_TIP_REQUEST:
    case DELIVERED_ORDERS.ORDER_TIP_UPDATE_REQUEST:
      return step(action, { isTipping: true });
    case OPEN_ORDERS.UPDATE_OPEN_ORDER_TIP_SUCCESS:
    case OPEN_ORDERS.UPDATE_OPEN_ORDER_TIP_FAILURE:
    case DELIVERED_ORDERS.ORDER_TIP_UPDATE_SUCCESS:
    case DELIVERED_ORDERS.ORDER_TIP_UPDATE_FAILURE:
      return step(action, { isTipping: false });
    case OPEN_ORDERS.ORDER_CANCEL_REQUEST:
      return step(action, { isCancelling: true });
    case OPEN_ORDERS.ORDER_CANCEL_SUCCESS:
    case OPEN_ORDERS.ORDER_CANCEL_FAILURE:
      return step(action, { isCancelling: false });
    case DELIVERED_ORDERS.ADD_ENTIRE_ORDER_TO_CART_REQUEST:
      return step(action, { isReordering: true });
    case DELIVERED_ORDERS.ADD_ENTIRE_ORDER_TO_CART_SUCCESS:
    case DELIVERED_ORDERS.ADD_ENTIRE_ORDER_TO_CART_FAILURE:
      return step(action, { isReordering: false });
    case DELIVERED_ORDERS.ORDER_RATING_UPDATE_REQUEST:
      return step(action, { isRating: true, hasRatingError: false });
    case DELIVERED_ORDERS.ORDER_RATING_UPDATE_SUCCESS:
      return step(action, { isRating: false });
    case DELIVERED_ORDERS.ORDER_RATING_UPDATE_FAILURE:
      return step(action, { isRating: false, hasRatingError: true });
    default:
      return all;
  }
}
