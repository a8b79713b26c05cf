/*
 * Leads to the search screen or the Shop tab with a query already built. The helpers for a
 * category, a brand, a promo and the like build the query and leave the navigation to
 * openSearchToQuery; the way to the tab's category screen is goToShopTab.
 */
import { NavigationService } from '../navigation/NavigationService';
import type { SearchParams, ShopParams } from '../navigation/routes';
import { queryBuilder, type QueryCategory, type SearchQuery } from './queryBuilder';

interface Place {
  /** In the Shop tab, else above whatever is open. */
  inShopTab?: boolean;
  /**
   * The query is left out because it is passed beside these, and is spread over them.
   */
  params?: Omit<SearchParams, 'query'>;
}

export const goToShopTab = (params?: ShopParams & { navigateBack?: boolean }) =>
  NavigationService.navigate('Shop', { screen: 'CategorySubnavScreen', params });

export function openSearchToQuery({ query, inShopTab, params }: { query: SearchQuery } & Place) {
  // In the tab, navigateBack is set after the given params and wins over them. Elsewhere push adds
  // a new screen, so searches can lie on top of each other.
  if (inShopTab) {
    NavigationService.navigate('Shop', {
      screen: 'SearchScreen',
      params: { ...params, query, navigateBack: true },
    });
  } else NavigationService.push('SearchScreen', { ...params, query });
}

/** An empty field, ready for typing. */
export function openNewSearch(inShopTab = false) {
  // In the tab this opens the category screen with its field focused, not the search screen.
  if (inShopTab) goToShopTab({ autoFocus: true, navigateBack: true });
  else {
    const params = { autoFocus: true, startingNewSearch: true };
    openSearchToQuery({ query: queryBuilder().value(), params });
  }
}

export const openSearchToOnSale = () =>
  openSearchToQuery({ query: queryBuilder().setActiveDeals(true).value() });

/**
 * Unlike its neighbours it passes on inShopTab and params, so a category can also open in the tab.
 */
export const openSearchToCategory = ({ category, ...place }: { category: QueryCategory } & Place) =>
  openSearchToQuery({ query: queryBuilder().setCategory(category).value(), ...place });

export const openSearchToBrand = ({ brand }: { brand: string }) =>
  openSearchToQuery({ query: queryBuilder().toggleBrand(brand).value() });

export const openSearchToPromo = (promo: { category_id: number; display_name?: string }) =>
  openSearchToQuery({
    query: queryBuilder().setPromo(promo.category_id, promo.display_name).value(),
  });

// Nobody asks for these two yet.
export const openSearchToTerm = (term: string) =>
  openSearchToQuery({ query: queryBuilder().setTerm(term).value() });
export const openShopTabToTerm = (term: string) =>
  goToShopTab({ query: queryBuilder().setTerm(term).value(), autoFocus: true });
