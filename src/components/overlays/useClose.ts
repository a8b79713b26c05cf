import { useEffect, useRef, useState } from 'react';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';

/**
 * One way out for many callers. The first `close()` starts `leave`; when that has ended, `finish()` removes the
 * screen's route and resolves every promise. They resolve as well when the screen goes away in another manner.
 */
export function useClose(leave: () => void) {
  const removeRoute = useRemoveRoute();
  const waiting = useRef<(() => void)[]>([]);
  const isGone = useRef(false);
  const [isClosing, setIsClosing] = useState(false);
  const resolveAll = () => {
    isGone.current = true;
    for (const resolve of waiting.current.splice(0)) resolve();
  };
  useEffect(() => {
    isGone.current = false;
    return resolveAll;
  }, []);

  return {
    close: () =>
      new Promise<void>((resolve) => {
        if (isGone.current) resolve();
        else if (waiting.current.push(resolve) === 1) {
          setIsClosing(true);
          leave();
        }
      }),
    /** From now on nothing on it takes a press: the second of a double tap would hit whatever moves there. */
    isClosing,
    finish: () => {
      if (!isGone.current) removeRoute();
      resolveAll();
    },
  };
}
