/*
 * Builds the action that sets what product controls change. Called without a context, it goes back
 * to the cart.
 */
import { ORDER_CONTEXT } from '../config/constants';
import { CONTEXT } from '../state/actionTypes';

export type ShoppingContext = (typeof ORDER_CONTEXT)[keyof typeof ORDER_CONTEXT];
export type ContextAction = {
  type: typeof CONTEXT.SET_CONTEXT;
  payload: { context: ShoppingContext };
};

export const setContext = (context: ShoppingContext = ORDER_CONTEXT.CART): ContextAction => ({
  type: CONTEXT.SET_CONTEXT,
  payload: { context },
});
