import type { CategoryRecommendations, RecommendedCategory } from './useCategoryRecommendations';

/** The properties of "Link Viewed" and "Link Clicked". */
export const buildProgressiveRevealAnalytics = (
  { treatment_type, visual_style }: Omit<CategoryRecommendations, 'results'>,
  position: number,
  link: RecommendedCategory,
) => ({
  location: 'browse',
  project_name: 'progressive_reveal',
  column_index: position,
  category_id: link.category_id,
  ds_model: treatment_type,
  ds_model_ver: visual_style,
  link_name: link.category_name,
});
