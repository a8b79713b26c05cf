import { useSetDefaultAccessibilityFocusRef } from '../../components/accessibility/useSetDefaultAccessibilityFocusRef';
import { Platform } from '../../platform/Platform';

/**
 * For the title of what a search has found. In a browser it takes a focus that nothing else has, or the Tab key
 * would lead through the field and all its suggestions first. A phone's screen reader stays at the field.
 */
export function useTitleFocusRef() {
  const ref = useSetDefaultAccessibilityFocusRef();
  return Platform.OS === 'web' ? ref : undefined;
}
