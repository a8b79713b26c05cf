/*
 * Builds the subject that the rest of the client works with: completed settings, whether it is a
 * visitor, and a cache opened on those settings. A visitor's id is read from that cache, or else
 * made here, written back and registered with the server.
 */
import { randomUUID } from '../../platform/randomUUID';
import { type Configuration, withDefaults } from './Configuration';
import { ANONYMOUS } from './ExperimentEligibility';
import { log, logFailure } from './log';
import { openCache } from './openCache';
import { registerVisitor } from './requests';

/** Somebody who may take part in experiments: a customer, or a visitor with an id that the device made up. */
export interface Subject {
  configuration: Required<Configuration>;
  isVisitor: boolean;
  cache: ReturnType<typeof openCache>;
  /** Empty for customers. */
  anonymousId: Promise<string>;
}

export function createSubject(given: Configuration): Subject {
  const configuration = withDefaults(given);
  const isVisitor = configuration.userId === ANONYMOUS;
  // Made without the id first, because looking for the id already needs the cache.
  const subject = { configuration, isVisitor, cache: openCache(configuration) };
  return { ...subject, anonymousId: isVisitor ? findAnonymousId(subject) : Promise.resolve('') };
}

async function findAnonymousId(subject: Omit<Subject, 'anonymousId'>) {
  const stored = await subject.cache.read();
  if (stored?.anonymousId) return stored.anonymousId;
  const anonymousId = randomUUID();
  // Neither this write nor the registration is awaited, so a slow disk or server does not hold up
  // the id.
  subject.cache.write(subject.cache.create(anonymousId));
  registerVisitor({ ...subject, anonymousId: Promise.resolve(anonymousId) }).then(
    () => log(subject, 'Anonymous User Created'),
    (error) => logFailure(subject, 'Anonymous User Not Created', error),
  );
  return anonymousId;
}
