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
  const [focus] = useState(() =>
    createScreenFocus((target) => {
      const screen = document.getElementById(id);
      if (!screen || screen.inert) return;
      const active = document.activeElement as HTMLElement;
      if (active.closest('[inert]')) active.blur(); // by itself a covered screen loses it with the next frame
      const title = screen.querySelector('h1:not([aria-hidden])');
      // The next one stands in for what cannot take it now, as under a placeholder.
      for (const place of [target, title, screen])
        if (document.activeElement!.contains(screen)) moveFocus(place as View | null);
    }),
  );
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
