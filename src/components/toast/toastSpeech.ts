import { useEffect } from 'react';
import type { ViewProps } from 'react-native';
import { ACCESSIBILITY_ACTIONS } from '../../config/constants';
import { announce } from '../../platform/accessibility';
import { TEXT } from '../../text/TEXT';
import type { NamedToastAction } from './useToastAction';

/** The whole toast is one element to the screen reader, which can dismiss it. */
export const toastBox = (
  actionable: boolean,
  dismiss: () => void,
  own?: NamedToastAction,
): ViewProps => ({
  accessible: true,
  accessibilityRole: actionable ? 'button' : 'alert',
  accessibilityActions: [
    { name: ACCESSIBILITY_ACTIONS.ACTIVATE, label: TEXT.CUSTOM_TOAST_A11Y_ACTIONABLE },
    ...(own ? [{ name: own.name, label: own.label }] : []),
  ],
  onAccessibilityAction: ({ nativeEvent }) =>
    own && nativeEvent.actionName === own.name ? own.run() : dismiss(),
});

/** Says a toast's text, once the screen reader is done with what raised it, and again for another `subject`. */
export function useToastAnnouncement(text: string, subject?: string) {
  useEffect(() => {
    const timer = setTimeout(() => announce(text), 300);
    return () => clearTimeout(timer);
  }, [text, subject]);
}
