import { PRODUCT_SOURCES } from '../../analytics/vocabulary';
import type { ShelfRecord } from '../../catalog/ShelfRecord';

/** What events say of a hero as a whole, on whatever page it lies. The caller adds `shelf_index`. */
export const buildLandingPagePromotionAnalytics = ({ name, metadata }: ShelfRecord) => ({
  position: PRODUCT_SOURCES.SEASONAL,
  promotion_location: PRODUCT_SOURCES.SEASONAL,
  promotion_id: metadata?.promotion_category_id,
  creative: metadata?.image_url,
  name,
  category_id: metadata?.category_id,
});
