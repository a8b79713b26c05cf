import type { Reducer } from 'redux';
import { ORDER_CONTEXT } from '../config/constants';
import { APP_LIFECYCLE, CONTEXT } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';
import type { ShoppingContext } from './contextActions';

/** What product controls change, and whose store requests name: the cart, or the open order. */
interface ContextState {
  context: ShoppingContext;
}
const initial: ContextState = { context: ORDER_CONTEXT.CART };

export const contextReducer: Reducer<ContextState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case CONTEXT.SET_CONTEXT:
      return { ...state, ...action.payload };
    case APP_LIFECYCLE.APP_START:
      return initial;
    default:
      return state;
  }
};
