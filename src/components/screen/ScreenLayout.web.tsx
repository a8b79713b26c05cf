import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { moveFocus } from '../../platform/accessibility';
import { AccessibilityContext } from '../accessibility/AccessibilityContext';
import { createScreenFocus } from '../accessibility/createScreenFocus';
import { ScreenBoundary } from './ScreenBoundary';

const PREFIX = 'screen-';

/** Keeps keyboard and screen reader out of a covered screen, brings them to the beginning of a new one and back to where they were. */
export function ScreenLayout({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const id = PREFIX + useId();
  const last = useRef<HTMLElement>(null);
  const [focus] = useState(() => {
    function place(target: View | null) {
      const screen = document.getElementById(id);
      if (screen?.role !== 'main') return; // covered, or only the frame of the one that is shown
      const active = document.activeElement as HTMLElement;
      // What had the focus before an alert may lie on a screen that was left under it.
      const alert = active.closest('dialog');
      if (alert) return alert.addEventListener('close', () => place(target), { once: true });
      if (active.closest('[inert]')) active.blur(); // by itself a covered screen loses it with the next frame
      const title = screen.querySelector('h1:not([aria-hidden])');
      // The next one stands in for what cannot take it now, as under a placeholder.
      for (const next of [target, title, screen])
        if (document.activeElement!.contains(screen)) moveFocus(next as View | null);
    }
    return createScreenFocus(place);
  });
  useLayoutEffect(() => {
    const screen = document.getElementById(id)!;
    screen.inert = !isFocused;
    // Of screens that lie in each other, the innermost is the one shown.
    screen.role = isFocused && !screen.querySelector(`[id^=${PREFIX}]`) ? 'main' : null;
    if (!isFocused) return;
    if (last.current?.isConnected) last.current.focus({ preventScroll: true });
    focus.focus();
    return () => {
      const { activeElement } = document;
      last.current = screen.contains(activeElement) ? (activeElement as HTMLElement) : null;
      focus.leave();
    };
  }, [isFocused, id, focus]);
  return (
    <AccessibilityContext value={focus}>
      <View id={id} style={StyleSheet.absoluteFill}>
        <ScreenBoundary>{children}</ScreenBoundary>
      </View>
    </AccessibilityContext>
  );
}
