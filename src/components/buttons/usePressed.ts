import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Listener = ((event: GestureResponderEvent) => void) | null;

/** Whether a touchable is held down, and the two handlers that it needs to know. */
export function usePressed({
  onPressIn,
  onPressOut,
}: { onPressIn?: Listener; onPressOut?: Listener } = {}) {
  const [isPressed, setIsPressed] = useState(false);
  const follow = {
    onPressIn: (event: GestureResponderEvent) => {
      setIsPressed(true);
      onPressIn?.(event);
    },
    onPressOut: (event: GestureResponderEvent) => {
      setIsPressed(false);
      onPressOut?.(event);
    },
  };
  return [isPressed, follow] as const;
}
