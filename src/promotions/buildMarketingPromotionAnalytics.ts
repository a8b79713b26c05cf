import type { PromotionRecord } from '../products/PromotionRecord';

/** What events about a promotion of the marketing say of it. An invitation to refer friends has only a type. */
export const buildMarketingPromotionAnalytics = (promotion: Partial<PromotionRecord>) => ({
  position: promotion.promotion_params?.position ?? 0,
  category_id: promotion.promotion_params?.category_id ?? 0,
  promotion_id: promotion.promotion_id,
  name: promotion.display_name,
  view_scope_title: promotion.type,
  view_scope_id: 'marketing_promotion',
});
