import { useEffect, useEffectEvent } from 'react';
import type * as phone from './useOwnTouches';

/** Two fingers may enlarge the page. */
const isSideways = (right: number, down: number, { touches }: TouchEvent) =>
  touches.length === 1 && Math.abs(right) > Math.abs(down);

export const useOwnTouches: typeof phone.useOwnTouches = (view, isOurs = isSideways) => {
  const claims = useEffectEvent(isOurs);
  useEffect(() => {
    const node = view.current as unknown as HTMLElement;
    const listeners = new AbortController();
    const early = { signal: listeners.signal, capture: true };
    let start: Touch | undefined;
    const begin = (event: TouchEvent) => {
      start = event.touches[0];
    };
    // After a fling that nobody prevented Chromium drops the next tap.
    const move = (event: TouchEvent) => {
      const { clientX, clientY } = event.touches[0]!;
      if (!start || !event.cancelable) return;
      if (claims(clientX - start.clientX, clientY - start.clientY, event)) event.preventDefault();
    };
    node.addEventListener('touchstart', begin, { ...early, passive: true });
    node.addEventListener('touchmove', move, { ...early, passive: false });
    return () => listeners.abort();
  }, [view]);
};
