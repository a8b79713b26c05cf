import { useEffect, useState } from 'react';
import { tell } from '../platform/told';

/** Tells how long a component took from its first render to the screen. */
export function useComponentTrace(name: string) {
  const [began] = useState(() => performance.now());
  useEffect(() => {
    tell('performance', `${name} Mounted`, Math.round(performance.now() - began));
  }, [name, began]);
}
