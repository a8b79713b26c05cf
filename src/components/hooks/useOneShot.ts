import { useRef } from 'react';

const QUIET_MS = 1000;

/**
 * Drops the second tap of a double tap: after a call, `callback` needs a second of quiet before it runs again. What a
 * button does under another `name` is no second tap.
 */
export function useOneShot<Args extends unknown[]>(
  callback?: ((...args: Args) => void) | null,
  name = '',
) {
  const last = useRef({ name, time: -Infinity });
  return (...args: Args) => {
    const isSecond = name === last.current.name && Date.now() - last.current.time < QUIET_MS;
    last.current = { name, time: Date.now() };
    if (!isSecond) callback?.(...args);
  };
}
