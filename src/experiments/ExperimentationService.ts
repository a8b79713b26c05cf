import { tell } from '../platform/told';

/** Stands in for the experiments: nobody takes part in one, and strangers have no id there. */
export const ExperimentationService = {
  initialize: async (userId?: number) => tell('experiments', 'initialize', userId),
  /** Never fails, and never takes longer than three seconds. */
  initializeSafely: async (userId?: number) => tell('experiments', 'initialize', userId),
  getAnonymousId: async (): Promise<string | undefined> => undefined,
  /** 0 is whoever is not in the experiment. */
  getVariation: (_alias: string) => 0,
  cleanup: () => tell('experiments', 'cleanup'),
};
