import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

/** An element that may get the focus; it counts as gone once its ref is empty. */
export type FocusTarget = RefObject<View | null>;

/** Where the focus goes on a screen. Each screen has its own; outside of screens nothing happens. */
export const AccessibilityContext = createContext({
  /** What gets the focus when the screen opens: the target with the highest priority. */
  setDefault: (_target: FocusTarget, _priority: number) => {},
  /** What gets it when the screen comes back: the element that was pressed last. */
  setLast: (_target: FocusTarget) => {},
  /** The target is no default any more. */
  remove: (_target: FocusTarget) => {},
});
