import { store } from '../../state/store';
import { getSession } from '../../user/authenticationSelectors';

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
  // What a session has asked for is never answered once it is over.
  const began = getSession(store.getState());
  let stopWatching = NOOP;
  const sessionEnd = new Promise<void>((end) => {
    stopWatching = store.subscribe(() => getSession(store.getState()) !== began && end());
  });
  change(1);
  try {
    await Promise.race([work, sessionEnd]);
  } finally {
    stopWatching();
    change(-1);
  }
  return work;
}
/** The same for steps of a saga. */
export function* sagaUnderActivity<R>(steps: Generator<unknown, R, any>): typeof steps {
  change(1);
  try {
    return yield* steps;
  } finally {
    change(-1);
  }
}
