import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { pageActivity } from '../../platform/pageActivity';
import { quietly } from '../../platform/quietly';
import { withTimeout } from '../../platform/withTimeout';
import { calcVariation } from './calcVariation';
import type { Configuration } from './Configuration';
import { type ExperimentEligibility, isNewSubject } from './ExperimentEligibility';
import { log, logFailure } from './log';
import type { CacheRecord } from './openCache';
import { enterExperiment, fetchExperiments } from './requests';
import { createSubject, type Subject } from './Subject';

const NO_USER_ID =
  "The Experimentation Client must have a 'userId' property present in its configuration object";
const TOO_LATE = 'Experiments request aborted due to network latency';

let current: Subject | undefined;
/** What variations are read from. */
let loaded: CacheRecord | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopFollowingPage = () => {};
/** In a row, whoever asked. */
let failures = 0;
const listeners = new Set<() => void>();

/** Takes a young list from the device, else one from the service. */
async function load(subject: Subject) {
  const { cache, configuration } = subject;
  const stored = await cache.read();
  if (subject !== current) return; // the request would carry the next customer's token
  const tooOld = Date.now() - configuration.refreshInterval * TIME_IN_MILLISECONDS.MINUTE;
  if (stored?.data && stored.updatedAt > tooOld) {
    loaded = stored;
    return;
  }
  const answer = fetchExperiments(subject);
  const { experiments, mayBeKept } = await withTimeout(
    answer,
    configuration.latencyTimeout,
    TOO_LATE,
  );
  const anonymousId = await subject.anonymousId;
  if (subject !== current) return;
  failures = 0;
  if (!mayBeKept) return;
  loaded = cache.create(anonymousId, experiments);
  cache.write(loaded);
}

/** Never fails. Too many failures in a row end the refreshing; lists that are only late do not count. */
async function refresh(subject: Subject) {
  clearTimeout(timer);
  try {
    await load(subject);
  } catch (error) {
    if (subject !== current) return;
    logFailure(subject, 'Experiments Not Loaded', error);
    if ((error as Error).message !== TOO_LATE) countFailure(subject, error);
  }
  if (subject !== current) return;
  schedule(subject);
  for (const listener of listeners) listener();
}

function countFailure({ configuration }: Subject, error: unknown) {
  const { isStaging, refreshInterval, errorCallback } = configuration;
  failures += 1;
  if (failures >= Math.max((isStaging ? 5 : 20) / refreshInterval, 2))
    configuration.autoRefresh = false;
  quietly(() => errorCallback(error));
}

function schedule(subject: Subject) {
  const { autoRefresh, refreshInterval } = subject.configuration;
  clearTimeout(timer);
  if (autoRefresh && pageActivity.isActive())
    timer = setTimeout(() => refresh(subject), refreshInterval * TIME_IN_MILLISECONDS.MINUTE);
}

/** A page that was hidden or offline refreshes as soon as it is back. */
function followPage(subject: Subject) {
  if (!pageActivity.isActive()) clearTimeout(timer);
  else if (subject.configuration.autoRefresh) void refresh(subject);
}

function forgetSubject() {
  clearTimeout(timer);
  stopFollowingPage();
  current = undefined;
}

function getExperiments() {
  if (current && loaded?.data && current.cache.isValid(loaded)) return loaded.data;
  if (current) logFailure(current, 'Experiments Not Read', new Error('There is no cached data'));
  return undefined;
}

interface Options {
  /** Experiments that exclude each other: who is in another one is not in this one. */
  aliasList?: string[];
  subscriptionStatus?: string;
  /** Whether the service hears that the subject takes part. */
  autoEnter?: boolean;
}
const mayTakePart = (
  experiment: ExperimentEligibility,
  { configuration }: Subject,
  status: string,
) =>
  (experiment.valid_statuses?.includes(status) ?? true) &&
  (experiment.add_new_subjects || !isNewSubject(configuration.userId, experiment));

/** The subject's variant. 0 is also whoever takes no part, and everybody while there is no list. */
function getVariation(
  alias: string,
  { aliasList = [], subscriptionStatus = '', autoEnter = true }: Options = {},
) {
  if (!current || !loaded) return 0;
  const experiments = getExperiments();
  const experiment = experiments?.[alias];
  if (!experiment) return 0;
  if (aliasList.some((other) => other !== alias && experiments?.[other]?.entered)) return 0;
  const { configuration } = current;
  if (configuration.isStaging && typeof experiment.variant_override === 'number')
    return experiment.variant_override;
  if (!mayTakePart(experiment, current, subscriptionStatus)) return 0;

  const variant = calcVariation(alias, experiment, loaded);
  if (variant === undefined) return 0;
  if (autoEnter && experiment.entered === false) enter(current, loaded, alias, variant);
  return variant;
}

/** Tells the service once that the subject takes part. Had it not heard, the next call tells it again. */
function enter(subject: Subject, record: CacheRecord, alias: string, variant: number) {
  const note = (entered: boolean) => {
    record.data![alias]!.entered = entered;
    if (subject === current && record === loaded) subject.cache.write(record);
  };
  note(true);
  enterExperiment(subject, alias, variant).then(
    () => log(subject, 'Experiment entered', { key: alias, variant }),
    (error) => {
      note(false);
      logFailure(subject, 'Experiment Not Entered', error);
    },
  );
}

/** Knows one subject at a time. */
export const ExperimentationClient = {
  /** Resolves when the first list has come, or has not. */
  init: (configuration: Configuration) => {
    if (!configuration.userId) throw new Error(NO_USER_ID);
    forgetSubject();
    const subject = createSubject(configuration);
    current = subject;
    if (loaded && !subject.cache.isValid(loaded)) loaded = undefined;
    stopFollowingPage = pageActivity.onChange(() => followPage(subject));
    return refresh(subject);
  },
  getVariation,
  getExperiments,
  /** Calls back whenever a list may have come. Gives a function that ends it. */
  onLoad: (listener: () => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  /** Nothing for customers. */
  getAnonymousId: async () => (await current?.anonymousId) || undefined,
  deleteAnonymousUser: () => current?.cache.remove(),
  cleanup: () => {
    if (current) log(current, 'Cleanup');
    forgetSubject();
    loaded = undefined;
    failures = 0;
  },
};
