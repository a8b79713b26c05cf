import { crashReporter } from './stand-ins/crashReporter';

/** Does what no customer may wait for or see fail. */
export function quietly(work: () => unknown) {
  const run = async () => work();
  run().catch((error) => crashReporter.notify(error));
}
