import { crashReporter } from '../platform/crashReporter';

/** Calls what a screen left in an action. It never holds up, nor ends, the workflow that calls it. */
export function callBack<Args extends unknown[]>(
  callback: ((...args: Args) => unknown) | undefined,
  ...args: Args
) {
  const run = async () => callback?.(...args);
  run().catch((error) => crashReporter.notify(error));
}
