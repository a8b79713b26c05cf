import { FetchService } from '../net/FetchService';
import { queryClient } from '../net/queryClient';
import { categoriesQuery } from './useCategoriesQuery';

/** A top category of the store that the customer shops at. */
export async function getCategory(id: number) {
  const shop = FetchService.getContextParams();
  const { categories } = await queryClient.fetchQuery(categoriesQuery(shop));
  return categories.find((category) => category.id === id);
}
