import { use, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';

type Key = string | number;

/**
 * A row that goes would take the focus along. It leaves it to the next row, to the one before, or to `lastResort`;
 * without any, to the page's title.
 */
export function useRowFocus(keys: Key[], lastResort?: Key) {
  const { focus } = use(AccessibilityContext);
  const views = useRef(new Map<Key, View>());
  const shownKeys = useRef(keys);
  /** The row in which the customer was last. */
  const current = useRef<Key>(undefined);
  /** The list draws its rows in batches: this one gets the focus when it comes. */
  const awaited = useRef<Key>(undefined);

  const focusRow = (key = lastResort) => {
    const view = views.current.get(key!) ?? null;
    awaited.current = view ? undefined : key;
    if (!awaited.current) focus({ current: view });
  };
  const enterRow = (key: Key) => {
    current.current = key;
  };
  useLayoutEffect(() => {
    const former = shownKeys.current;
    shownKeys.current = keys;
    const at = former.findIndex((key) => key === current.current);
    if (at < 0 || keys.includes(former[at]!)) return;
    const others = [...former.slice(at), ...former.slice(0, at).reverse()];
    focusRow(others.find((key) => keys.includes(key)));
  });

  return {
    /** For the view around a row. */
    rowProps: (key: Key) => ({
      collapsable: false, // or a phone has no such view to move to
      ref: (view: View | null) => {
        if (view) views.current.set(key, view);
        else views.current.delete(key);
        if (view && key === awaited.current) focusRow(key);
      },
      onFocus: () => enterRow(key),
    }),
    /** For a press that takes its row away: of a screen reader's focus a phone does not tell. */
    enterRow,
    /** Gives what hands the focus to the first row that has come since. */
    expectRows: () => {
      const known = new Set(shownKeys.current);
      return () => focusRow(shownKeys.current.find((key) => !known.has(key)));
    },
  };
}
