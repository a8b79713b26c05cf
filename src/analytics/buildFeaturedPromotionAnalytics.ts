import type { PromotionRecord } from '../products/PromotionRecord';

/** The app's own cards among the promotions have only a word for an id. */
type Featured = Partial<Omit<PromotionRecord, 'promotion_params'>> & {
  promotion_params?: Partial<Omit<PromotionRecord['promotion_params'], 'id'>> & {
    id: number | string;
  };
};

/** What events say of a promotion that was seen or pressed. The caller adds `promotion_location`. */
export const buildFeaturedPromotionAnalytics = (promotion: Featured) => ({
  promotion_id: promotion.promotion_params?.id,
  creative: promotion.promotion_params?.images?.[0]?.image_url,
  name: promotion.display_name,
  position: promotion.promotion_params?.position,
  view_scope_title: promotion.view_scope_title,
  view_scope_id: promotion.view_scope_id,
  category_id: promotion.promotion_params?.category_id,
  category_name: promotion.category_name ?? promotion.display_name,
});
