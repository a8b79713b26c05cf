import { SearchFilterActionSheet } from './filters/SearchFilterActionSheet';
import { ClearSearchHistoryModal } from './suggestions/ClearSearchHistoryModal';
import { VariationPickerActionSheetOrModal } from './variations/VariationPickerActionSheetOrModal';

export const searchSheets = {
  SearchFilterActionSheet: () => SearchFilterActionSheet,
};
export const searchModals = {
  ClearSearchHistoryModal: () => ClearSearchHistoryModal,
};
export const variationSheets = {
  VariationPickerActionSheetOrModal: () => VariationPickerActionSheetOrModal,
};
