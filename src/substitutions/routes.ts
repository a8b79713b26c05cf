import { AddInstructionsForm } from './form/AddInstructionsForm';
import { LearnMoreModal } from './learn-more/LearnMoreModal';
import { SubstitutionsActionSheetOrModal } from './picker/SubstitutionsActionSheetOrModal';

export const substitutionScreens = {
  AddInstructionsForm: () => AddInstructionsForm,
};
export const substitutionSheets = {
  SubstitutionsActionSheetOrModal: () => SubstitutionsActionSheetOrModal,
};
export const substitutionModals = {
  LearnMoreModal: () => LearnMoreModal,
};
