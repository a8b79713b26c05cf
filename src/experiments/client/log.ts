/*
 * Leaves the client's steps and failures with the crash reporter, each with the kind of user and
 * the base URL.
 */
import { crashReporter, type Details } from '../../platform/stand-ins/crashReporter';
import type { Subject } from './Subject';

/**
 * Less than a whole subject, so a step can be logged before the anonymous id is known.
 */
type Logged = Pick<Subject, 'configuration' | 'isVisitor'>;

/** Leaves a step for later reports. */
export const log = (
  { configuration, isVisitor }: Logged,
  step: string,
  details: Details = {},
  type: 'log' | 'error' = 'log',
) =>
  crashReporter.leaveBreadcrumb(
    step,
    { userType: isVisitor ? 'Anonymous' : 'Customer', url: configuration.baseUrl, ...details },
    type,
  );
export const logFailure = (subject: Logged, step: string, error: unknown) =>
  log(subject, step, { message: (error as Error).message }, 'error');
