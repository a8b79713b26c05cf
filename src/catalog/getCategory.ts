import { FetchService } from '../net/FetchService';
import { queryClient } from '../net/queryClient';
import { categoriesQuery } from './useCategoriesQuery';

/** A top category of the store that the customer shops at. */
export async function getCategory(id: number) {
  const { store_location_id } = FetchService.getContextParams();
  const { categories } = await queryClient.fetchQuery(categoriesQuery(store_location_id));
  return categories.find((category) => category.id === id);
}
