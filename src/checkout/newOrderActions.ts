import { NEW_ORDER } from '../state/actionTypes';

interface CheckoutStep {
  step_rank: number;
  step_type: string;
}
export type NewOrderAction = {
  type: typeof NEW_ORDER.CHECKOUT_ERROR_EVENT;
  payload: { errorStep: CheckoutStep; error: unknown };
};

/** Something failed that belongs to a step of the checkout, wherever the customer is. */
export const checkoutErrorEvent = (errorStep: CheckoutStep, error: unknown): NewOrderAction => ({
  type: NEW_ORDER.CHECKOUT_ERROR_EVENT,
  payload: { errorStep, error },
});
