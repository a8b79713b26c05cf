import { useWindowDimensions, View } from 'react-native';
import { cls } from '../components/theme/classes';
import { getItemsPerRow, getItemWidth } from './getItemsPerRow';
import { ProductCardSkeleton } from './ProductCardSkeleton';
import { TILE } from './TILE';
import { useGridWidth } from './WithProductGrid';

/** A window full of tiles, each where the grid will have one. */
export function ProductGridSkeleton() {
  const width = useGridWidth();
  const rows = Math.ceil(useWindowDimensions().height / TILE.USUAL_HEIGHT);
  return (
    <View aria-hidden style={cls('flx-row flx-wrap')}>
      {Array.from({ length: rows * getItemsPerRow(width) }, (_, index) => (
        <ProductCardSkeleton key={index} style={{ width: getItemWidth(width) }} />
      ))}
    </View>
  );
}
