/*
 * Picks the destination by shelf type and returns it as a function, so nothing opens and no query
 * is built until the press. The undefined of the other types is what ShelfTitle reads as "no
 * button".
 */
import { openSearchToCategory } from '../../catalog/openSearch';
import { queryBuilder } from '../../catalog/queryBuilder';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { MY_ITEMS_TAB_ROUTES, PRODUCT_SHELF_TYPES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';

/** Where "View all" of a product shelf leads; nothing for a shelf that shows all it has. */
export function getViewAll({ type, name, metadata }: ShelfRecord, inShopTab?: boolean) {
  // Stays undefined for a shelf without metadata; only the category shelf refuses to lead anywhere
  // then.
  const id = metadata?.category_id;
  // Savings narrow the deals by id and name, new deals by name alone.
  const deals = (category: { id?: number; name?: string }) =>
    queryBuilder().setCategory(category).setActiveDeals(true);

  switch (type) {
    case PRODUCT_SHELF_TYPES.ON_SALE:
      return () => NavigationService.navigate('Deals', { screen: 'Deals' });
    case PRODUCT_SHELF_TYPES.BUY_AGAIN:
      return () =>
        NavigationService.navigate('MyItemsScreen', { initialTab: MY_ITEMS_TAB_ROUTES.BUY_AGAIN });
    case PRODUCT_SHELF_TYPES.CATEGORY:
      // A missing id or an id of 0 gives no handler. This is the one case that uses inShopTab.
      return id ? () => openSearchToCategory({ category: { id, name }, inShopTab }) : undefined;
    case PRODUCT_SHELF_TYPES.SAVINGS:
      return () =>
        NavigationService.push('DealsCategoryScreen', { query: deals({ id, name }).value() });
    case PRODUCT_SHELF_TYPES.NEW_DEALS_THIS_WEEK:
      return () =>
        NavigationService.push('DealsCategoryScreen', {
          query: deals({ name }).setNewDeals(true).value(),
        });
    default:
      return undefined;
  }
}
