import { useEffect, useState } from 'react';

const PATIENCE_MS = 10_000;

/** Whether something is under way for longer than `patience`: by itself, than anybody likes to watch it. */
export function useIsLasting(isUnderWay: boolean, patience = PATIENCE_MS) {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (!isUnderWay) return undefined;
    const timer = setTimeout(() => setIsLasting(true), patience);
    return () => {
      clearTimeout(timer);
      setIsLasting(false);
    };
  }, [isUnderWay, patience]);
  return isLasting;
}
