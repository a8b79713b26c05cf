import { type EffectCallback, useEffect } from 'react';

/** Runs `effect` once, after the first render; what it returns cleans up. */
export function useMount(effect: EffectCallback) {
  // oxlint-disable-next-line react/exhaustive-deps -- once is what it promises
  useEffect(effect, []);
}
