import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { moveFocus } from '../../platform/accessibility';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { createScreenFocus } from '../accessibility/createScreenFocus';
import { ScreenBoundary } from './ScreenBoundary';

/** Brings the screen reader to the beginning of a new screen, and back to where it was when a screen returns. */
export function ScreenLayout({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const navigation = useNavigation();
  const [focus] = useState(() =>
    createScreenFocus((target) => {
      if (navigation.isFocused()) moveFocus(target);
    }),
  );
  useEffect(() => {
    if (!isFocused) return;
    focus.focus();
    return focus.leave;
  }, [isFocused, focus]);
  return (
    <AccessibilityContext value={focus}>
      <ScreenBoundary>{children}</ScreenBoundary>
    </AccessibilityContext>
  );
}
