import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { moveFocus } from '../../platform/accessibility';
import type * as phone from './useToastFocus';

/** The keyboard goes on where it came from. A screen that the toast opens takes the focus only when it is free. */
export const useToastFocus: typeof phone.useToastFocus = (visible) => {
  const visit = useRef<{ frame: Element; cameFrom: Element | null }>(null);
  useLayoutEffect(() => {
    const focused = document.activeElement as HTMLElement | null;
    if (visible || !focused || !visit.current?.frame.contains(focused)) return;
    const { cameFrom } = visit.current;
    const isByKeyboard = focused.matches(':focus-visible');
    focused.blur();
    if (!isByKeyboard) return;
    const place = cameFrom?.isConnected ? cameFrom : document.querySelector('[role=main]');
    moveFocus(place as unknown as View | null);
  }, [visible]);

  return {
    onFocus: ({ currentTarget, nativeEvent }) => {
      const frame = currentTarget as unknown as Element;
      const cameFrom = (nativeEvent as unknown as FocusEvent).relatedTarget as Element | null;
      if (!frame.contains(cameFrom)) visit.current = { frame, cameFrom };
    },
  };
};
