import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';

/** A row that goes would take the focus along. `focusBeside` hands it to the next one, or else the one before. */
export function useRowFocus(keys: string[], lastResort: string) {
  const views = useRef(new Map<string, View>());
  const shownKeys = useRef(keys);
  useLayoutEffect(() => {
    shownKeys.current = keys;
  });

  const rememberRow = (key: string) => (view: View | null) => {
    if (view) views.current.set(key, view);
    else views.current.delete(key);
  };
  const focusBeside = (key: string) => {
    const at = shownKeys.current.indexOf(key);
    const beside = shownKeys.current[at + 1] ?? shownKeys.current[at - 1] ?? lastResort;
    setFocus({ current: views.current.get(beside) ?? null });
  };
  return { rememberRow, focusBeside };
}
