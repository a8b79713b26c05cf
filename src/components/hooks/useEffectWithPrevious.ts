import { useEffect, useEffectEvent, useRef } from 'react';

/** After each change of `values`, `effect` gets those before the change; the first time it gets none. */
export function useEffectWithPrevious<const Values extends readonly unknown[]>(
  effect: (...previous: Partial<Values>) => void,
  values: Values,
) {
  const previous = useRef<Partial<Values>>([] as unknown as Partial<Values>);
  const run = useEffectEvent(() => {
    effect(...previous.current);
    previous.current = values;
  });
  // oxlint-disable-next-line react/exhaustive-deps -- the caller names them
  useEffect(() => run(), values);
}
