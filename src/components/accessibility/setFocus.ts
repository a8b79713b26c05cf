import { moveFocus } from '../../platform/accessibility';
import type { FocusTarget } from './AccessibilityContext';

/** Moves the focus there once the change that caused it is on screen. */
export const setFocus = (target: FocusTarget) =>
  void setTimeout(() => moveFocus(target.current), 50);
