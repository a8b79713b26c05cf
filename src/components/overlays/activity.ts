import { untilWorkOrSessionEnds } from '../../state/inSession';

let running = 0;
const listeners = new Set<() => void>();
const change = (by: 1 | -1) => {
  running += by;
  for (const listener of listeners) listener();
};

export const getIsActive = () => running > 0;
export function onActivity(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Shows the activity overlay until the work has ended: for what the customer waits for without a screen of its own. */
export async function underActivity<T>(work: Promise<T>) {
  change(1);
  try {
    await untilWorkOrSessionEnds(work);
  } finally {
    change(-1);
  }
  return work;
}
/** Shows the activity overlay until the steps of a saga have ended. */
export function* sagaUnderActivity<R>(steps: Generator<unknown, R, any>): typeof steps {
  change(1);
  try {
    return yield* steps;
  } finally {
    change(-1);
  }
}
