import { type CellRendererProps, View } from 'react-native';

/** A `CellRendererComponent` for a vertical list in which something above a row may grow after the row was drawn. */
export const ShiftingCell = <Item,>({ children, style, onLayout }: CellRendererProps<Item>) => (
  <View style={style} onLayout={onLayout}>
    {children}
  </View>
);
