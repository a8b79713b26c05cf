import type { Reducer } from 'redux';
import { GROCERY_STORE, USER } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';

/** Features that the server switches for this customer. A name that a later record lacks keeps its value. */
type FeatureTogglesState = Record<string, boolean | undefined>;

export const featureTogglesReducer: Reducer<FeatureTogglesState, AppAction> = (
  state = {},
  action,
) => {
  switch (action.type) {
    case USER.USER_FETCH_SUCCESS:
    case USER.USER_REGISTER_SUCCESS:
    case USER.USER_CONTINUE_AS_GUEST_SUCCESS:
    case GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS:
      return { ...state, ...action.payload.user.features };
    default:
      return state;
  }
};
