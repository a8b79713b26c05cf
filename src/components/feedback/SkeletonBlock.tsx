import { type DimensionValue, type StyleProp, View, type ViewStyle } from 'react-native';
import { cls } from '../theme/classes';

interface SkeletonBlockProps {
  /** Without one it is as wide as its place. */
  width?: DimensionValue;
  height?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** Holds the place of a text or a picture. */
export const SkeletonBlock = ({ width, height = 16, style }: SkeletonBlockProps) => (
  <View style={[cls('bg-SKELETON_FILL br2'), { width, height }, style]} />
);
