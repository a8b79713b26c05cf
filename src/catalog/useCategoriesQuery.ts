import { useQuery } from '@tanstack/react-query';
import { prefetchPicture } from '../components/pictures/remotePictures';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import type { StoreParams } from '../shopping/shopSelectors';
import { useShopHere } from '../shopping/useShopHere';
import type { CategoryRecord } from './CategoryRecord';

export interface Categories {
  /** Without the sale: it has a place of its own. */
  categories: CategoryRecord[];
  featuredCategories: CategoryRecord[];
}

export const categoriesQuery = (shop: StoreParams) => ({
  queryKey: [QUERIES.CATEGORIES, shop.store_location_id],
  queryFn: () => fetchCategories(shop),
});

async function fetchCategories(shop: StoreParams): Promise<Categories> {
  const { body } = await fetchWithAuth<
    { category?: CategoryRecord[]; featured_categories?: CategoryRecord[] } | undefined
  >(ENDPOINT.CATEGORIES, { params: { ...shop } });
  const categories = (body?.category ?? []).filter((category) => !category.is_sale_category);
  const featuredCategories = body?.featured_categories ?? [];
  for (const { image_url } of [...categories, ...featuredCategories])
    if (image_url) prefetchPicture(image_url);
  return { categories, featuredCategories };
}

/** The category tree of the store that the customer shops at. */
export function useCategoriesQuery() {
  const { shop } = useShopHere();
  return useQuery({
    ...categoriesQuery(shop),
    enabled: Boolean(shop.user_id && shop.store_location_id),
    staleTime: 5 * TIME_IN_MILLISECONDS.HOUR,
  });
}
