import { View, type ViewProps } from 'react-native';
import { cls } from '../theme/classes';

/** A thin line across its container: between rows it lies, between columns it stands. */
export const VerticalDividerLine = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[cls('ass bg-TEAL_LIGHT'), LINE, style]} />
);
const LINE = { minWidth: 1, minHeight: 1, borderRadius: 1 };
