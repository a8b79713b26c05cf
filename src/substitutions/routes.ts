import { LearnMoreModal } from './learn-more/LearnMoreModal';

export const substitutionModals = {
  LearnMoreModal: () => LearnMoreModal,
};
