import { buildBaseProductAnalytics } from '../../analytics/buildBaseProductAnalytics';
import type { ProductRecord } from '../../products/ProductRecord';

/** `isHidden` is what the product was before the change. */
export const buildBuyAgainProductEditAnalytics = ({
  product,
  location,
  isHidden,
}: {
  product: ProductRecord;
  location: string;
  isHidden: boolean;
}) => ({
  ...buildBaseProductAnalytics(product),
  location,
  action_name: isHidden ? 'added_back' : 'removed',
});
