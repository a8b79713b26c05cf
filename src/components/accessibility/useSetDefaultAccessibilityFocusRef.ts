import { use, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { AccessibilityContext } from './AccessibilityContext';

/** A ref for the element that a screen begins with. The highest priority wins; that of the first render counts. */
export function useSetDefaultAccessibilityFocusRef(priority = 0) {
  const ref = useRef<View>(null);
  const firstPriority = useRef(priority);
  const { setDefault, focus, remove } = use(AccessibilityContext);
  useEffect(() => {
    setDefault(ref, firstPriority.current);
    focus();
    return () => remove(ref);
  }, [setDefault, focus, remove]);
  return ref;
}
