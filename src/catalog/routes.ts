/*
 * Groups the catalog's screens, sheets and modals by route name. Each entry is a function that
 * returns its component, so the import is read when the entry is called and not while this module
 * loads.
 */
import { ProductFeedbackForm } from './details/note/ProductFeedbackForm';
import { ProductDetails } from './details/ProductDetails';
import { SearchFilterActionSheet } from './filters/SearchFilterActionSheet';
import { SearchScreen } from './search/SearchScreen';
import { CategorySubnavScreen } from './shop/CategorySubnavScreen';
import { ClearSearchHistoryModal } from './suggestions/ClearSearchHistoryModal';
import { VariationPickerActionSheetOrModal } from './variations/VariationPickerActionSheetOrModal';

export const shopScreens = {
  CategorySubnavScreen: () => CategorySubnavScreen,
  SearchScreen: () => SearchScreen,
};
export const searchScreens = {
  // Also in `shopScreens` with the same component, so merging the two groups changes nothing for
  // this name.
  SearchScreen: () => SearchScreen,
  OrderSearch: () => SearchScreen,
};
export const dealsSearchScreens = {
  SavingsSearch: () => SearchScreen,
};
export const productScreens = {
  ProductDetails: () => ProductDetails,
  LeaveFeedback: () => ProductFeedbackForm,
};
export const searchSheets = {
  SearchFilterActionSheet: () => SearchFilterActionSheet,
};
export const searchModals = {
  ClearSearchHistoryModal: () => ClearSearchHistoryModal,
};
export const variationSheets = {
  VariationPickerActionSheetOrModal: () => VariationPickerActionSheetOrModal,
};
