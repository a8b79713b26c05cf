import { useSelector } from 'react-redux';
import type { PromotionRecord } from '../PromotionRecord';
import { getPromoByCategoryId } from '../promotionsSelectors';

/** The promotion of the same category as it stands now, else `otherwise`. */
export const useLivePromotion = (promotion: PromotionRecord, otherwise = promotion) =>
  useSelector(getPromoByCategoryId(promotion.promotion_params?.category_id)) ?? otherwise;

/** For a promotion that the customer does not have: whatever progress it names is not theirs. */
export const withZeroProgress = (promotion: PromotionRecord): PromotionRecord => ({
  ...promotion,
  current_value: 0,
  thresholds: (promotion.thresholds ?? []).map((threshold) => ({ ...threshold, progress: 0 })),
});
