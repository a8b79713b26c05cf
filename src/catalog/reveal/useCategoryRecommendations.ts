import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithContextParams } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { useContextParams } from '../../shopping/useContextParams';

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

async function fetchRecommendations(product_id: number): Promise<CategoryRecommendations> {
  const { body } = await fetchWithContextParams<Partial<CategoryRecommendations> | undefined>(
    ENDPOINT.CATEGORY_RECOMMENDATIONS,
    { params: { product_id } },
  );
  return { ...body, results: body?.results ?? [] };
}

/** The categories that are often bought with a product. */
export function useCategoryRecommendations(productKey?: number) {
  const { store_location_id } = useContextParams();
  return useQuery({
    queryKey: [QUERIES.CATEGORY_RECOMMENDATIONS, productKey, store_location_id],
    queryFn: () => fetchRecommendations(productKey!),
    enabled: productKey !== undefined,
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    gcTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    placeholderData: NONE,
  });
}
