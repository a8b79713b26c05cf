import type { PromotionRecord } from '../../products/PromotionRecord';
import { PROMOTIONS } from '../../state/actionTypes';
import { put, select } from '../../state/effects';
import { callInSession } from '../../state/inSession';
import { marketingPromotionsStorage as storage } from '../marketingPromotionsStorage';
import { getPromotions, getShowTabIndicator } from '../promotionsSelectors';

/** The deals tab has a dot while one of these was never seen there. */
export function* showTabIndicatorIfNeeded(promotions: PromotionRecord[]) {
  const viewed = yield* callInSession(storage.getViewedSavingsTabPromotionIds);
  const isAnyNew = promotions.some(({ promotion_id }) => !viewed.includes(promotion_id));
  yield* put({ type: PROMOTIONS.UPDATE_TAB_INDICATOR, payload: isAnyNew });
}

export function* updateTabIndicatorIfNeeded() {
  if (!(yield* select(getShowTabIndicator))) return;
  // One after the other: each write replaces the whole record.
  for (const { promotion_id } of yield* select(getPromotions))
    yield* callInSession(storage.addViewedSavingsTabPromotionId, promotion_id);
  yield* put({ type: PROMOTIONS.UPDATE_TAB_INDICATOR, payload: false });
}
