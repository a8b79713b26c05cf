import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { setFocus } from '../../components/accessibility/setFocus';

/** A row or a button that goes would take the focus along. These hand it to a row that stays. */
export function useRowFocus(keys: string[], lastResort: string) {
  const views = useRef(new Map<string, View>());
  const shownKeys = useRef(keys);
  /** The list draws its rows in batches: this one gets the focus when it comes. */
  const awaited = useRef<string>(undefined);
  useLayoutEffect(() => {
    shownKeys.current = keys;
  });

  const focusRow = (key = lastResort) => {
    const view = views.current.get(key);
    awaited.current = view ? undefined : key;
    if (view) setFocus({ current: view });
  };
  const rememberRow = (key: string) => (view: View | null) => {
    if (view) views.current.set(key, view);
    else views.current.delete(key);
    if (key === awaited.current) focusRow(key);
  };
  /** To the next row, or else the one before. */
  const focusBeside = (key: string) => {
    const at = shownKeys.current.indexOf(key);
    focusRow(shownKeys.current[at + 1] ?? shownKeys.current[at - 1]);
  };
  /** Gives what hands it to the first row that has come since. */
  const expectRows = () => {
    const known = new Set(shownKeys.current);
    return () => focusRow(shownKeys.current.find((key) => !known.has(key)));
  };
  return { rememberRow, focusBeside, expectRows };
}
