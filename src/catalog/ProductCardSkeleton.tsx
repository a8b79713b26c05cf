import { View, type ViewProps } from 'react-native';
import { SkeletonBlock } from '../components/feedback/SkeletonBlock';
import { cls } from '../components/theme/classes';
import { TILE } from './TILE';

export const ProductCardSkeleton = ({ style }: Pick<ViewProps, 'style'>) => (
  <View aria-hidden style={[cls('pa3 mb4'), { minWidth: TILE.MIN_WIDTH }, style]}>
    <SkeletonBlock width="100%" height="auto" style={cls('ar-1')} />
    <SkeletonBlock height={18} style={cls('mt2')} />
    <SkeletonBlock height={18} style={cls('mt2')} />
  </View>
);
