import { TIME_IN_MILLISECONDS } from '../../config/constants';
import type { Configuration } from './Configuration';
import type { Experiments, UserId } from './ExperimentEligibility';

const KEY = 'expAssignments';
const VERSION = '4.0.8';

/** What the device keeps of a subject. */
export interface CacheRecord {
  version: string;
  userId: UserId;
  /** Empty for customers. */
  anonymousId: string;
  updatedAt: number;
  /** Absent until a list has come. */
  data?: Experiments;
}

/** Records of another major version have another form. */
const majorOf = (version: unknown) => /^(\d+)\.\d+\.\d+/.exec(String(version))?.[1];

/** Keeps one record. What is no longer valid reads as nothing, and nobody waits for what is written. */
export function openCache({ storage, userId, cacheDuration }: Required<Configuration>) {
  const isValid = (record: CacheRecord) =>
    String(record.userId) === String(userId) &&
    majorOf(record.version) === majorOf(VERSION) &&
    Date.now() - record.updatedAt <= cacheDuration * TIME_IN_MILLISECONDS.MINUTE;
  return {
    isValid,
    read: async () => {
      try {
        const record = JSON.parse((await storage.getItem(KEY)) || '{}') as CacheRecord;
        return isValid(record) ? record : undefined;
      } catch {
        return undefined;
      }
    },
    create: (anonymousId: string, data?: Experiments): CacheRecord => ({
      version: VERSION,
      userId,
      anonymousId,
      updatedAt: Date.now(),
      data,
    }),
    write: (record: CacheRecord) =>
      void storage.setItem(KEY, JSON.stringify(record)).catch(() => {}),
    remove: () => void storage.removeItem(KEY).catch(() => {}),
  };
}
