import { PROMOTIONS } from '../state/actionTypes';
import type { PromotionRecord } from './PromotionRecord';

export type PromotionsAction =
  | { type: typeof PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS; payload: PromotionRecord[] }
  | { type: typeof PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED }
  | { type: typeof PROMOTIONS.UPDATE_TAB_INDICATOR; payload: boolean };

/** The customer looks at the deals: what is new there is seen. */
export const updateTabIndicatorIfNeeded = (): PromotionsAction => ({
  type: PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED,
});
