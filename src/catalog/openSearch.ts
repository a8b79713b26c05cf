import { NavigationService } from '../navigation/NavigationService';
import { queryBuilder, type SearchQuery } from './queryBuilder';

interface Place {
  /** In the Shop tab, else above whatever is open. */
  inShopTab?: boolean;
  params?: object;
}

export function openSearchToQuery({ query, inShopTab, params }: { query: SearchQuery } & Place) {
  if (inShopTab) {
    NavigationService.navigate('Shop', {
      screen: 'SearchScreen',
      params: { ...params, query, navigateBack: true },
    });
  } else NavigationService.push('SearchScreen', { ...params, query });
}

export const openSearchToCategory = ({
  category,
  ...place
}: { category: { id: number; name?: string; level?: number } } & Place) =>
  openSearchToQuery({ query: queryBuilder().setCategory(category).value(), ...place });

export const openSearchToBrand = ({ brand }: { brand: string }) =>
  openSearchToQuery({ query: queryBuilder({ brands: [brand] }).value() });

export const openSearchToPromo = (promo: { category_id: number; display_name?: string }) =>
  openSearchToQuery({
    query: queryBuilder().setPromo(promo.category_id, promo.display_name).value(),
  });
