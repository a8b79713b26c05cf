/*
 * Runs the promotion selectors against the real store, and checks the analytics of a bare referral
 * and the stored ids of promotions that were seen.
 */
import type { PromotionRecord } from '../products/PromotionRecord';
import { store } from '../state/store';
import { buildMarketingPromotionAnalytics } from './buildMarketingPromotionAnalytics';
import { marketingPromotionsStorage } from './marketingPromotionsStorage';
import { getCompletionToastQualifyingCredits, getPromoByCategoryId } from './promotionsSelectors';

/**
 * The effect doubles as the id, so an id of 500 below identifies the first offer of category 1.
 */
const offer = (category_id: number, effect_type: string, progress: number, effect: number) =>
  ({
    promotion_id: effect,
    promotion_params: { category_id },
    thresholds: [{ effect_type, progress, effect }],
  }) as PromotionRecord;

test('credits count once they are earned, discounts never; the first offer of a category wins', () => {
  // Only 500 and 250 cents count, which makes $7.50. The others fall out: 0.99 is short of the
  // goal, a discount is no credit, and an offer without thresholds has nothing to earn.
  const payload = [
    offer(1, 'credit', 1, 500),
    offer(1, 'credit', 0.99, 100),
    offer(2, 'subtotal_discount', 1, 300),
    { ...offer(3, 'credit', 1, 200), thresholds: [] },
    offer(4, 'credit', 1.2, 250),
  ];
  store.dispatch({ type: 'FETCH_AVAILABLE_PROMOTIONS_SUCCESS', payload });
  expect(getCompletionToastQualifyingCredits(store.getState())).toBe(7.5);
  expect(getPromoByCategoryId(1)(store.getState())?.promotion_id).toBe(500);
  expect(getPromoByCategoryId(undefined)(store.getState())).toBeNull();
});

test('an invitation to refer friends, which is only a type, can be reported', () => {
  expect(buildMarketingPromotionAnalytics({ type: 'referral' })).toEqual({
    position: 0,
    category_id: 0,
    view_scope_title: 'referral',
    view_scope_id: 'marketing_promotion',
  });
});

test('a promotion is remembered once, on the list where it was seen', async () => {
  // The second call must not add another 7, and the list of the modal must stay empty.
  await marketingPromotionsStorage.addViewedSavingsTabPromotionId(7);
  await marketingPromotionsStorage.addViewedSavingsTabPromotionId(7);
  expect(await marketingPromotionsStorage.getViewedSavingsTabPromotionIds()).toEqual([7]);
  expect(await marketingPromotionsStorage.getViewedModalPromotionIds()).toEqual([]);
});
