import type { PromotionRecord } from '../products/PromotionRecord';

/** For a promotion that the customer does not have: whatever progress it names is not theirs. */
export const withZeroProgress = (promotion: PromotionRecord): PromotionRecord => ({
  ...promotion,
  current_value: 0,
  thresholds: (promotion.thresholds ?? []).map((threshold) => ({ ...threshold, progress: 0 })),
});
