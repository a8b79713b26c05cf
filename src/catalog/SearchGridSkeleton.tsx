import { useWindowDimensions, View } from 'react-native';
import { cls } from '../components/theme/classes';
import { ProductCardSkeleton } from './ProductCardSkeleton';

const SLOT = { width: 207 };
const LEAST_SLOTS = 5;

/** One row of a grid of products. */
export function SearchGridSkeleton() {
  const { width, height } = useWindowDimensions();
  const minHeight = height * (isTablet ? 0.24 : 0.29);
  const slots = Math.max(LEAST_SLOTS, Math.ceil(width / SLOT.width));
  return (
    <View aria-hidden style={[cls('flx-row ovh'), { minHeight }]}>
      {Array.from({ length: slots }, (_, index) => (
        <View key={index} style={SLOT}>
          <ProductCardSkeleton />
        </View>
      ))}
    </View>
  );
}
