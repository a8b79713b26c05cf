import { useWindowDimensions, View } from 'react-native';
import { ProductCardSkeleton } from '../catalog/ProductCardSkeleton';
import { SkeletonBlock } from '../components/feedback/SkeletonBlock';
import { cls } from '../components/theme/classes';
import { SHELF_CARD, SHELF_ROW } from './parts/SHELF_CARD';

const LEAST_CARDS = 6;

/** Holds the place of a product shelf. `viewAll` adds that of its link. */
export function ProductShelfSkeleton({ viewAll = false }: { viewAll?: boolean }) {
  const cards = Math.max(LEAST_CARDS, Math.ceil(useWindowDimensions().width / SHELF_CARD.width));
  return (
    <View aria-hidden testID="product-shelf-skeleton">
      <View style={cls('flx-row aic gutter-h')}>
        <SkeletonBlock width={isTablet ? '15%' : '35%'} height={24} />
        <View style={cls('flx-i aife')}>{viewAll && <SkeletonBlock style={cls('w5 h3')} />}</View>
      </View>
      <View style={[cls('flx-row ovh'), SHELF_ROW]}>
        {Array.from({ length: cards }, (_, index) => (
          <ProductCardSkeleton key={index} style={SHELF_CARD} />
        ))}
      </View>
    </View>
  );
}
