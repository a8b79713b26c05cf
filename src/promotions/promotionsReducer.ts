import type { Reducer } from 'redux';
import { PROMOTIONS } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';
import type { PromotionRecord } from './PromotionRecord';

export interface PromotionsState {
  availablePromotions: PromotionRecord[];
  /** Some were not seen yet: the deals tab has a dot. */
  showTabIndicator: boolean;
}
const initial: PromotionsState = { availablePromotions: [], showTabIndicator: false };

export const promotionsReducer: Reducer<PromotionsState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS:
      return { ...state, availablePromotions: action.payload };
    case PROMOTIONS.UPDATE_TAB_INDICATOR:
      return { ...state, showTabIndicator: action.payload };
    default:
      return state;
  }
};
