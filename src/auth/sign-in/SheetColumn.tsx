import { View, type ViewProps } from 'react-native';
import { cls } from '../../components/theme/classes';

/** The content of a sheet: in a wide one it stays in the middle. */
export const SheetColumn = (props: ViewProps) => (
  <View {...props} style={[cls('asc wp100 gutter-h gutter-b'), COLUMN, props.style]} />
);
const COLUMN = { maxWidth: 532 };
