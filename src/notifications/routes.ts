import { SoftPromptActionSheetOrModal } from './soft-prompt/SoftPromptActionSheetOrModal';

export const notificationSheets = {
  SoftPromptActionSheetOrModal: () => SoftPromptActionSheetOrModal,
};
