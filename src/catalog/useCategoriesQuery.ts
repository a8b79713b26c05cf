import { useQuery } from '@tanstack/react-query';
import { prefetchPicture } from '../components/pictures/remotePictures';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithContextParams } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { useContextParams } from '../shopping/useContextParams';
import type { CategoryRecord } from './CategoryRecord';

export interface Categories {
  /** Without the sale: it has a place of its own. */
  categories: CategoryRecord[];
  featuredCategories: CategoryRecord[];
}

export const categoriesQuery = (storeLocationId?: number | null) => ({
  queryKey: [QUERIES.CATEGORIES, storeLocationId],
  queryFn: fetchCategories,
});

async function fetchCategories(): Promise<Categories> {
  const { body } = await fetchWithContextParams<
    { category?: CategoryRecord[]; featured_categories?: CategoryRecord[] } | undefined
  >(ENDPOINT.CATEGORIES);
  const categories = (body?.category ?? []).filter((category) => !category.is_sale_category);
  const featuredCategories = body?.featured_categories ?? [];
  for (const { image_url } of [...categories, ...featuredCategories])
    if (image_url) prefetchPicture(image_url);
  return { categories, featuredCategories };
}

/** The category tree of the store that the customer shops at. */
export function useCategoriesQuery() {
  const { user_id, store_location_id } = useContextParams();
  return useQuery({
    ...categoriesQuery(store_location_id),
    enabled: Boolean(user_id && store_location_id),
    staleTime: 5 * TIME_IN_MILLISECONDS.HOUR,
  });
}
