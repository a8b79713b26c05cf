import { ENDPOINT } from '../net/ENDPOINT';
import { FetchService } from '../net/FetchService';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';

export interface CategoryRecord {
  id: number;
  name: string;
  level: number;
  is_sale_category: boolean;
}
interface Categories {
  /** Without the sale: it has a place of its own. */
  categories: CategoryRecord[];
  featuredCategories: CategoryRecord[];
}

async function fetchCategories(): Promise<Categories> {
  const { body } = await fetchWithAuth<{
    category?: CategoryRecord[];
    featured_categories?: CategoryRecord[];
  }>(ENDPOINT.CATEGORIES, { includeContextParams: true });
  return {
    categories: (body.category ?? []).filter((category) => !category.is_sale_category),
    featuredCategories: body.featured_categories ?? [],
  };
}

/** A top category of the store that the customer shops at. */
export async function getCategory(id: number) {
  const { categories } = await queryClient.fetchQuery({
    queryKey: [QUERIES.CATEGORIES, FetchService.getContextParams().store_location_id],
    queryFn: fetchCategories,
  });
  return categories.find((category) => category.id === id);
}
