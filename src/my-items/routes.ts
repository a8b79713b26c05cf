import { FavoritesActionSheet } from './favorites/FavoritesActionSheet';
import { BulkAddScreen } from './favorites/group/BulkAddScreen';
import { NewFavoriteGroupScreen } from './favorites/new-group/NewFavoriteGroupScreen';
import { NewFavoriteGroupSelectionScreen } from './favorites/new-group/NewFavoriteGroupSelectionScreen';
import { SpecialRequestForm } from './special-requests/SpecialRequestForm';
import { MyItemsScreen } from './tab/MyItemsScreen';

export const myItemsTabs = {
  MyItemsScreen: () => MyItemsScreen,
};
export const specialRequestScreens = {
  SpecialRequest: () => SpecialRequestForm,
};
export const favoritesScreens = {
  BulkAddScreen: () => BulkAddScreen,
  NewFavoriteGroupScreen: () => NewFavoriteGroupScreen,
  NewFavoriteGroupSelectionScreen: () => NewFavoriteGroupSelectionScreen,
};
export const favoritesSheets = {
  FavoritesActionSheet: () => FavoritesActionSheet,
};
