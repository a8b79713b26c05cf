import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A drag inside the view presses nothing. On phones the gesture sees to that by itself. */
export function useDragIsNoPress(_view: RefObject<View | null>) {}
