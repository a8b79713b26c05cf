import { SkeletonBlock } from '../feedback/SkeletonBlock';
import { cls } from '../theme/classes';

/** Holds the place of a `PrimaryButton` while a screen loads. */
export const PrimaryButtonSkeleton = () => (
  <SkeletonBlock width={isTablet ? 495 : 373} height={50} style={cls('max-wp100')} />
);
