import { View } from 'react-native';
import { ProductCardSkeleton } from '../catalog/ProductCardSkeleton';
import { cls } from '../components/theme/classes';
import { SHELF_CARD, SHELF_ROW } from './parts/SHELF_CARD';

const CARDS = [1, 2, 3, 4, 5, 6];

/** Holds the place of a product shelf. `viewAll` adds that of its link. */
export const ProductShelfSkeleton = ({ viewAll = false }: { viewAll?: boolean }) => (
  <View aria-hidden testID="product-shelf-skeleton">
    <View style={cls('flx-row aic gutter-h')}>
      <View
        style={[cls('br2 bg-SKELETON_FILL'), { width: isTablet ? '15%' : '35%', height: 24 }]}
      />
      <View style={cls('flx-i aife')}>
        {viewAll && <View style={cls('w5 h3 br2 bg-SKELETON_FILL')} />}
      </View>
    </View>
    <View style={[cls('flx-row ovh'), SHELF_ROW]}>
      {CARDS.map((key) => (
        <ProductCardSkeleton key={key} style={SHELF_CARD} />
      ))}
    </View>
  </View>
);
