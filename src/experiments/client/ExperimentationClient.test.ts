import { deviceStorage } from '../../platform/deviceStorage';
import { ExperimentationClient } from './ExperimentationClient';
import type { ExperimentEligibility, UserId } from './ExperimentEligibility';

/** With a thousand variants, the variant tells whether the hash was made of the same text as the server's. */
const experiment: ExperimentEligibility = {
  tpe: 1000,
  num_variants: 999,
  hash_version: 2,
  subject_type: 'customer',
  add_new_subjects: false,
  last_external_subject_id: 1001,
};
const OF_CUSTOMER = 440; // "labelscus1001"
const OF_VISITOR = 116; // "labelsanonvisitor-7"

interface Given extends Partial<ExperimentEligibility> {
  userId?: UserId;
  isStaging?: boolean;
  options?: Parameters<typeof ExperimentationClient.getVariation>[1];
}
afterEach(ExperimentationClient.cleanup);

test.each<[Given, number]>([
  [{}, OF_CUSTOMER],
  [{ tpe: 0, add_new_subjects: true }, 0],
  [{ last_external_subject_id: 1000 }, 0],
  [{ last_external_subject_id: 1000, tpe: 0, add_new_subjects: true }, OF_CUSTOMER],
  [{ userId: 'anonymous' }, 0],
  [{ userId: 'anonymous', subject_type: 'anonymous_user' }, OF_VISITOR],
  [{ valid_statuses: [] }, 0],
  [{ valid_statuses: ['active'], options: { subscriptionStatus: 'active' } }, OF_CUSTOMER],
  [{ variant_override: 2 }, OF_CUSTOMER],
  [{ variant_override: 2, valid_statuses: [], isStaging: true }, 2],
  [{ entered: true, options: { aliasList: ['labels'] } }, OF_CUSTOMER],
  [{ options: { aliasList: ['labels', 'rival'] } }, 0],
])(
  '%j gets the variant %i',
  async ({ userId = 1001, isStaging = false, options, ...own }, variant) => {
    const data = { labels: { ...experiment, ...own }, rival: { ...experiment, entered: true } };
    const record = {
      version: '4.0.8',
      userId,
      anonymousId: 'visitor-7',
      updatedAt: Date.now(),
      data,
    };
    await deviceStorage.setItem('expAssignments', JSON.stringify(record));
    await ExperimentationClient.init({ userId, isStaging, storage: deviceStorage, baseUrl: '' });
    expect(ExperimentationClient.getVariation('labels', options)).toBe(variant);
  },
);
