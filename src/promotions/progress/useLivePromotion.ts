import { useSelector } from 'react-redux';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { getPromoByCategoryId } from '../promotionsSelectors';

/** The promotion of the same category as it stands now, else `otherwise`. */
export const useLivePromotion = (promotion: PromotionRecord, otherwise = promotion) =>
  useSelector(getPromoByCategoryId(promotion.promotion_params?.category_id)) ?? otherwise;
