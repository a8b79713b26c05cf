import { useEffect, useState } from 'react';

const PATIENCE = 10_000;

/** Whether something is under way for longer than anybody likes to watch it. */
export function useIsLasting(isUnderWay: boolean) {
  const [isLasting, setIsLasting] = useState(false);
  useEffect(() => {
    if (!isUnderWay) return undefined;
    const timer = setTimeout(() => setIsLasting(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLasting(false);
    };
  }, [isUnderWay]);
  return isLasting;
}
