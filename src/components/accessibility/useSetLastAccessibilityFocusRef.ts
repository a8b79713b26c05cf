import { use, useRef } from 'react';
import type { View } from 'react-native';
import { AccessibilityContext } from './AccessibilityContext';

/** A ref for a pressable, and its press: whoever leaves the screen by it finds the focus there on return. */
export function useSetLastAccessibilityFocusRef<Args extends unknown[]>(
  onPress?: ((...args: Args) => void) | null,
) {
  const ref = useRef<View>(null);
  const { setLast } = use(AccessibilityContext);
  const press = (...args: Args) => {
    onPress?.(...args);
    setLast(ref);
  };
  return [ref, press] as const;
}
