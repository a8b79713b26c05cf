import { createContext, type RefObject } from 'react';
import type { View } from 'react-native';

/** An element that may get the focus; it counts as gone once its ref is empty. */
export type FocusTarget = RefObject<View | null>;

/** Where the focus belongs on a screen. Every screen has its own; outside of screens nothing happens. */
export const AccessibilityContext = createContext({
  /** The target is where the screen begins, unless another has a higher priority. */
  setDefault: (_target: FocusTarget, _priority: number) => {},
  /** The target was pressed last: there the focus returns to. */
  setLast: (_target: FocusTarget) => {},
  /** Moves the focus to where it belongs now. `heir` takes the place of what had it and goes. */
  focus: (_heir?: FocusTarget) => {},
  remove: (_target: FocusTarget) => {},
});
AccessibilityContext.displayName = 'AccessibilityContext';
