import { View } from 'react-native';
import { cls } from '../theme/classes';

/** Holds the place of a `PrimaryButton` while a screen loads. */
export const PrimaryButtonSkeleton = () => (
  <View
    style={[cls('bg-SKELETON_FILL br2 max-wp100'), { height: 50, width: isTablet ? 495 : 373 }]}
  />
);
