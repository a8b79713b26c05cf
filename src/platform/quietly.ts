import { crashReporter } from './stand-ins/crashReporter';
import { type Calls, withoutFailures } from './stand-ins/withoutFailures';

/** What a service is told. A failure of the service is reported, and never reaches the workflow that tells it. */
export const harmless = <const Own extends Calls>(calls: Own) =>
  withoutFailures(calls, (error) => crashReporter.notify(error));

/** Does what no customer may wait for or see fail. */
export const quietly = (work: () => unknown) => harmless({ work }).work();
