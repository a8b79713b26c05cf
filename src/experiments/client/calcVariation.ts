import {
  ANONYMOUS,
  type ExperimentEligibility,
  isNewSubject,
  type UserId,
} from './ExperimentEligibility';
import { murmurHash3 } from './murmurHash3';

const HIGHEST_HASH = 2 ** 32 - 1;

/**
 * The variant that a hash falls into when `share` of all hashes take part; nothing for the others.
 * The server does the same sums: keep their order, or a few subjects change their variant.
 */
export function variantAt(hash: number, share: number, variants: number, hashVersion: number) {
  const slots = variants + 1;
  for (let slot = 0; slot < slots; slot++) {
    if (hashVersion !== 2) {
      if (hash < (share * HIGHEST_HASH * (slot + 1)) / slots) return slot;
      continue;
    }
    const start = (HIGHEST_HASH * slot) / slots;
    const isInside = hash >= start && hash < start + (share / slots) * HIGHEST_HASH;
    if (isInside) return variants === 0 ? 1 : slot;
  }
  return undefined;
}

/** The same subject always falls into the same variant of an experiment, or always outside. */
export function calcVariation(
  alias: string,
  experiment: ExperimentEligibility,
  { userId, anonymousId }: { userId: UserId; anonymousId?: string },
) {
  const { tpe, num_variants, hash_version, subject_type } = experiment;
  const isForVisitors = subject_type === 'anonymous_user';
  if (isForVisitors !== (userId === ANONYMOUS)) return undefined;
  const subject = isForVisitors ? `anon${anonymousId}` : `cus${userId}`;
  const share = isNewSubject(userId, experiment) ? 1 : tpe / 1000;
  return variantAt(murmurHash3(alias + subject), share, num_variants, hash_version);
}
