import { useWindowDimensions, View } from 'react-native';
import { cls } from '../components/theme/classes';
import { ProductCardSkeleton } from './ProductCardSkeleton';

/** One row of a grid of products. */
export function SearchGridSkeleton() {
  const minHeight = useWindowDimensions().height * (isTablet ? 0.24 : 0.29);
  return (
    <View aria-hidden style={[cls('flx-row ovh'), { minHeight }]}>
      {Array.from({ length: 5 }, (_, index) => (
        <View key={index} style={[cls('flx-g-1'), { width: 207 }]}>
          <ProductCardSkeleton />
        </View>
      ))}
    </View>
  );
}
