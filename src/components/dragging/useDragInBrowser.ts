import type { RefObject } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** In points a second, of the pointer that was let go last. Right and down are positive. */
export type Speed = SharedValue<{ x: number; y: number }>;

/** What the gesture library does by itself on phones alone: it knows the speed, and a drag presses nothing. */
export function useDragInBrowser(_view: RefObject<View | null>): Speed | undefined {
  return undefined;
}
