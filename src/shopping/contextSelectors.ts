/*
 * Reads the current context from the state, and whether it is the open order.
 */
import { ORDER_CONTEXT } from '../config/constants';
import type { RootState } from '../state/rootReducer';

export const getCurrentContext = (state: RootState) => state.context.context;
export const getIsCurrentContextOrder = (state: RootState) =>
  getCurrentContext(state) === ORDER_CONTEXT.ORDER;
