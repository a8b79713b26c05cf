import { useSyncExternalStore } from 'react';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { appState } from '../../platform/appState';

/**
 * What `read` makes of the clock: followed on a screen that stays open, and drawn anew only when it has changed. What
 * reads the clock elsewhere while it draws stands still, since the compiler keeps the result as long as its inputs do.
 */
export const useByClock = <Value extends string | number | boolean | undefined>(
  read: () => Value,
) => useSyncExternalStore(followClock, read);

/** At every full minute, and at a return: timers rest while a device sleeps. */
function followClock(look: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  function wait() {
    const rest = TIME_IN_MILLISECONDS.MINUTE - (Date.now() % TIME_IN_MILLISECONDS.MINUTE);
    timer = setTimeout(() => {
      look();
      wait();
    }, rest);
  }
  wait();
  const stopReturns = appState.onChange(look);
  return () => {
    clearTimeout(timer);
    stopReturns();
  };
}
