import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';

/** An `onLayout` that keeps quiet on a covered screen, where a browser gives everything the size 0. */
export const whileShown =
  (onLayout: (layout: LayoutRectangle) => void) =>
  ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width > 0) onLayout(layout);
  };
