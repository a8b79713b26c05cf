import { View, type ViewProps } from 'react-native';
import { cls } from '../components/theme/classes';

export const ProductCardSkeleton = ({ style }: Pick<ViewProps, 'style'>) => (
  <View aria-hidden style={[cls('pa3 mb4'), { minWidth: 136 }, style]}>
    <View style={cls('wp100 ar-1 bg-SKELETON_FILL br2')} />
    <Bar />
    <Bar />
  </View>
);

const Bar = () => <View style={[cls('bg-SKELETON_FILL br2 mt2'), { height: 18 }]} />;
