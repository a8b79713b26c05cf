/*
 * Asks the server for the categories that go with one product and hands them out as a query. The
 * key holds the product and the store, so a change of either is another entry in the cache, and an
 * answer counts as fresh for half an hour. Without a product the query is disabled and its `data`
 * is an empty placeholder.
 */
import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useShopHere } from '../../shopping/useShopHere';

export interface RecommendedCategory {
  category_id: number;
  category_name: string;
  parent_category_name: string;
  image_url: string;
}
export interface CategoryRecommendations {
  results: RecommendedCategory[];
  /** "2.1" asks for tiles, anything else for a list. */
  visual_style?: string;
  treatment_type?: string;
}
const NONE: CategoryRecommendations = { results: [] };

async function fetchRecommendations(
  product_id: number,
  shop: StoreParams,
): Promise<CategoryRecommendations> {
  const { body } = await fetchWithAuth<Partial<CategoryRecommendations> | undefined>(
    ENDPOINT.CATEGORY_RECOMMENDATIONS,
    { params: { ...shop, product_id } },
  );
  // The spread comes first, so a missing body or a `results` of null still ends as an empty list.
  return { ...body, results: body?.results ?? [] };
}

/** The categories that are often bought with a product. */
export function useCategoryRecommendations(productKey?: number) {
  const { shop } = useShopHere();
  return useQuery({
    queryKey: [QUERIES.CATEGORY_RECOMMENDATIONS, productKey, shop.store_location_id],
    // `enabled` keeps this from running without a key; a `refetch` by hand would not be held back
    // by it.
    queryFn: () => fetchRecommendations(productKey!, shop),
    enabled: productKey !== undefined,
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    gcTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    placeholderData: NONE,
  });
}
