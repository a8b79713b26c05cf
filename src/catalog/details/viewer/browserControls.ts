import type { RefObject } from 'react';
import type { View, ViewProps, ViewStyle } from 'react-native';

// What a mouse and a keyboard need on the pictures. Phones have neither.

/** Properties with which the left and right arrow keys page, while the focus is inside. */
export const pagingKeys = (_handleSwipe: (delta: number) => void): ViewProps => ({});

/** While `isOn`, the wheel over the view and the keys + and - zoom by a factor. */
export function useZoomControls(
  _view: RefObject<View | null>,
  _isOn: boolean,
  _step: (factor: number) => void,
) {}

/** Which touches the browser leaves to us, and what the mouse looks like. */
export const SURFACES: Record<'paging' | 'zooming' | 'panning', ViewStyle> = {
  paging: {},
  zooming: {},
  panning: {},
};
