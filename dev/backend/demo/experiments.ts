import type { Experiment, World } from '../world';

/** With one variant, a thousand of a thousand are in it: variation 1 for everybody. */
const experiment = (details: Partial<Experiment> = {}): Experiment => ({
  tpe: 1000,
  num_variants: 0,
  hash_version: 2,
  subject_type: 'customer',
  add_new_subjects: true,
  last_external_subject_id: 100000,
  entered_by: [],
  ...details,
});

export const demoExperiments = (): World['experiments'] => ({
  'store-labels': experiment(),
  'mobilehomepage-new': experiment(),
  'mobilehomepage-returning1': experiment({ customers: { 1017: {} } }),
  'store-tooltip-app': experiment({
    customers: { 1001: { variant_override: 1 }, 1005: { variant_override: 2 } },
  }),
  // Off, so that a stranger begins at the welcome screen.
  'onboarding-carousel': experiment({ tpe: 0, subject_type: 'anonymous_user' }),
});

export const demoVariations = (): World['tamberlyn'] => ({
  1005: { 'e2e-poc-experiment2': { value: 'bottom' } },
});
