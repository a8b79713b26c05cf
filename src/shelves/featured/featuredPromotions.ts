/*
 * Finds a promotion's first picture, if it has one, and opens the search on its category, for all
 * its cards.
 */
import { openSearchToPromo } from '../../catalog/openSearch';
import type { PromotionRecord } from '../../products/PromotionRecord';

export const pictureOf = ({ promotion_params }: PromotionRecord) =>
  promotion_params?.images?.[0]?.image_url;

export const openProductsOf = ({ promotion_params, display_name }: PromotionRecord) =>
  openSearchToPromo({ category_id: promotion_params.category_id, display_name });
