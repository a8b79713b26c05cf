import type { OrderRecord } from '../orders/OrderRecord';
import { NEW_ORDER } from '../state/actionTypes';
import type { CheckoutOrder } from './order/CheckoutOrder';
import type { CompleteOrderRequest } from './order/CompleteOrderRequest';
import type { NewOrderRequest } from './order/NewOrderRequest';

interface CheckoutStep {
  step_rank?: number;
  step_type: string;
}
export interface OrderNote {
  notes: string;
}
/** What events tell of the chosen window. */
export interface ChosenWindow {
  time_slot_id?: number;
  start_time?: string;
  end_time?: string;
  extendedWindow?: boolean;
}

/**
 * How far a pricing, or a placing, has come. Only while it is "idle" is another one taken.
 * "failed" lasts until the alert has been read; "succeeded" until all that follows is done.
 */
export type Stage = 'idle' | 'running' | 'failed' | 'succeeded';
/** A request that was "dropped" was never sent, lost its store or session on the way, or is still looked for. */
export type FailureAction = (reason: 'failed' | 'dropped') => unknown;

/** Asks for a price. Exactly one of the callbacks is called, `failureAction` before the alert. */
export const createOrder = (
  order: NewOrderRequest,
  successNavigation?: (priced: CheckoutOrder) => unknown,
  failureAction?: FailureAction,
) => ({ type: NEW_ORDER.NEW_ORDER_REQUEST, payload: { order, successNavigation, failureAction } });

/**
 * Places the order. Exactly one of the callbacks is called, `failureAction` before the alert; but after an order that
 * nobody could confirm `successAction` may follow, when it turns up.
 */
export const completeNewOrder = (payload: {
  order: CompleteOrderRequest;
  deliveryWindow?: ChosenWindow;
  /** Since the press. */
  isStillHere: () => boolean;
  successAction?: () => unknown;
  failureAction?: FailureAction;
}) => ({ type: NEW_ORDER.COMPLETE_ORDER_REQUEST, payload });

export const fetchOrderNotes = () => ({ type: NEW_ORDER.NEW_ORDER_NOTES_REQUEST });
export const setCheckoutStep = ({ step_type }: CheckoutStep) => ({
  type: NEW_ORDER.NEW_ORDER_SET_CHECKOUT_STEP,
  payload: { step: step_type },
});
/** Something failed that belongs to a step of the checkout, wherever the customer is. */
export const checkoutErrorEvent = (errorStep: CheckoutStep, error: unknown) => ({
  type: NEW_ORDER.CHECKOUT_ERROR_EVENT,
  payload: { errorStep, error },
});
export const setAlcoholAsAccepted = () => ({
  type: NEW_ORDER.NEW_ORDER_ALCOHOL_RESPONSE,
  payload: { alcoholAccepted: true },
});
export const toggleDropOffAction = (dropOff: boolean) => ({
  type: NEW_ORDER.CHECKOUT_DROPOFF_TOGGLE,
  payload: { dropOff },
});
export const setEarlyDelivery = (earlyDelivery: boolean) => ({
  type: NEW_ORDER.CHECKOUT_SET_EARLY_DELIVERY,
  payload: { earlyDelivery },
});
export const setOrderPromoAttempted = () => ({ type: NEW_ORDER.CHECKOUT_PROMO_CODE });

export type NewOrderAction =
  | ReturnType<
      | typeof checkoutErrorEvent
      | typeof completeNewOrder
      | typeof createOrder
      | typeof fetchOrderNotes
      | typeof setAlcoholAsAccepted
      | typeof setCheckoutStep
      | typeof setEarlyDelivery
      | typeof setOrderPromoAttempted
      | typeof toggleDropOffAction
    >
  | {
      type: typeof NEW_ORDER.NEW_ORDER_SET_STAGE;
      payload: { work: 'pricing' | 'placing'; stage: Stage };
    }
  | {
      type: typeof NEW_ORDER.NEW_ORDER_SUCCESS;
      payload: { order: CheckoutOrder; request: NewOrderRequest };
    }
  | {
      type: typeof NEW_ORDER.COMPLETE_ORDER_SUCCESS;
      payload: {
        orderId: number;
        /** As the server has placed it. */
        order?: OrderRecord;
        should_get_free_shop?: boolean;
        shop_expire_date?: string | null;
      };
    }
  | { type: typeof NEW_ORDER.NEW_ORDER_NOTES_SUCCESS; payload: { notes: OrderNote[] } }
  | { type: typeof NEW_ORDER.NEW_ORDER_FAILURE; payload: unknown }
  | { type: typeof NEW_ORDER.COMPLETE_ORDER_FAILURE; payload: unknown }
  | { type: typeof NEW_ORDER.NEW_ORDER_NOTES_FAILURE; payload: unknown };
