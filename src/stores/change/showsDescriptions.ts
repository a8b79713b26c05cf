import { EXPERIMENT_ALIAS } from '../../config/constants';
import { ExperimentationService } from '../../experiments/ExperimentationService';

/** Whether stores are shown with a word about themselves: on staging always, else to some customers. */
export const showsDescriptions = () =>
  isStaging || ExperimentationService.getVariation(EXPERIMENT_ALIAS.STORE_LABELS) !== 0;
