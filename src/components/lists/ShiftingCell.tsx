import { type CellRendererProps, View } from 'react-native';

/** A `CellRendererComponent` for a vertical list in which something above a row may grow after the row was drawn. */
export const ShiftingCell = <Item,>({
  children,
  style,
  onLayout,
  onFocusCapture,
}: CellRendererProps<Item>) => (
  // The list keeps the row that has the focus. Spread, since the types of a `View` lack that event.
  <View {...{ style, onLayout, onFocusCapture }}>{children}</View>
);
