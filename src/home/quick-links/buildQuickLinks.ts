import { openSearchToCategory } from '../../catalog/openSearch';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { MY_ITEMS_TAB_ROUTES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import type { QuickLinkRecord } from './QuickLinkRecord';

export interface PopularCategory {
  id: number | string;
  name: string;
  image_url?: string;
}

const BuyAgainQuickLinkAction = () =>
  NavigationService.navigate('MyItemsScreen', { initialTab: MY_ITEMS_TAB_ROUTES.BUY_AGAIN });
const OnSaleQuickLinkAction = () => NavigationService.navigate('Deals', { screen: 'Deals' });
const CategoryIdQuickLinkAction =
  ({ id, name }: PopularCategory) =>
  () =>
    openSearchToCategory({ category: { id: Number(id), name, level: 1 }, inShopTab: true });

const BUY_AGAIN: QuickLinkRecord = {
  name: TEXT.CATEGORIES_BUY_AGAIN,
  whiteLabelImageKey: 'QUICK_LINK_BUY_AGAIN',
  action: BuyAgainQuickLinkAction,
};
const BROWSE: QuickLinkRecord = {
  name: TEXT.CATEGORIES_BROWSE,
  whiteLabelImageKey: 'QUICK_LINK_BROWSE',
  action: () => NavigationService.navigate('Shop'),
};
const DEALS: QuickLinkRecord = {
  name: TEXT.CATEGORIES_ON_SALE,
  whiteLabelImageKey: 'QUICK_LINK_SALE',
  action: OnSaleQuickLinkAction,
};

export const buildQuickLinks = (
  popularCategories: ShelfRecord<PopularCategory> | undefined,
  hasSaleShelf: boolean,
): QuickLinkRecord[] => [
  BUY_AGAIN,
  BROWSE,
  ...(hasSaleShelf ? [DEALS] : []),
  ...(popularCategories?.items ?? [])
    .filter(({ name }) => name)
    .map((category) => ({ ...category, action: CategoryIdQuickLinkAction(category) })),
];
