import { SearchFilterActionSheet } from './filters/SearchFilterActionSheet';
import { ClearSearchHistoryModal } from './suggestions/ClearSearchHistoryModal';

export const searchSheets = {
  SearchFilterActionSheet: () => SearchFilterActionSheet,
};
export const searchModals = {
  ClearSearchHistoryModal: () => ClearSearchHistoryModal,
};
