import { useRef } from 'react';

const QUIET_MS = 1000;

/** Drops the second tap of a double tap: after a call, `callback` needs a second of quiet before it runs again. */
export function useOneShot<Args extends unknown[]>(callback?: ((...args: Args) => void) | null) {
  const lastCall = useRef(-Infinity);
  return (...args: Args) => {
    const wasQuiet = Date.now() - lastCall.current >= QUIET_MS;
    lastCall.current = Date.now();
    if (wasQuiet) callback?.(...args);
  };
}
