import { View, type ViewProps } from 'react-native';
import { cls } from '../components/theme/classes';
import { TILE } from './TILE';

export const ProductCardSkeleton = ({ style }: Pick<ViewProps, 'style'>) => (
  <View aria-hidden style={[cls('pa3 mb4'), { minWidth: TILE.MIN_WIDTH }, style]}>
    <View style={cls('wp100 ar-1 bg-SKELETON_FILL br2')} />
    <Bar />
    <Bar />
  </View>
);

const Bar = () => <View style={[cls('bg-SKELETON_FILL br2 mt2'), { height: 18 }]} />;
