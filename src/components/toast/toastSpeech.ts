import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { ACCESSIBILITY_ACTIONS } from '../../config/constants';
import { announce } from '../../platform/accessibility';
import { TEXT } from '../../text/TEXT';

/** The whole toast is one element to the screen reader, which can dismiss it. */
export const toastBox = (actionable: boolean, dismiss: () => void): ViewProps => ({
  accessible: true,
  accessibilityRole: actionable ? 'button' : 'alert',
  accessibilityActions: [
    { name: ACCESSIBILITY_ACTIONS.ACTIVATE, label: TEXT.CUSTOM_TOAST_A11Y_ACTIONABLE },
  ],
  onAccessibilityAction: dismiss,
});

/** Says a toast's text, once the screen reader is done with what raised it. */
export function useToastAnnouncement(text: string) {
  useEffect(() => {
    const timer = setTimeout(() => announce(text), 300);
    return () => clearTimeout(timer);
  }, [text]);
}
