import { subscribeToAction } from './actionListeners';
import type { ActionType, AppAction } from './AppAction';
import { store } from './store';

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;

/** Repeats a read after each of its failures, with growing pauses. Gives a function that ends it. */
export function askAgainAfter(failure: ActionType, request: AppAction) {
  let pause = FIRST_PAUSE_MS;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const stopListening = subscribeToAction(failure, () => {
    clearTimeout(timer);
    timer = setTimeout(() => store.dispatch(request), pause);
    pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
  });
  return () => {
    stopListening();
    clearTimeout(timer);
  };
}
