import type { ComponentType } from 'react';
import { type ListRenderItem, useWindowDimensions } from 'react-native';
import { Analytics } from '../analytics/Analytics';
import { useIsWide } from '../components/layout/useIsWide';
import { SHARE_OF_WINDOW } from '../components/overlays/Modal';
import { useColumnWidth } from '../components/page/useColumnWidth';
import type { ProductRecord } from '../products/ProductRecord';
import { getItemsPerRow, getItemWidth } from './getItemsPerRow';
import { ProductCard } from './ProductCard';
import { TILE } from './TILE';

interface GridProps {
  /** The grid lies in a centred card that is 70 % of the window wide, and more of a narrowed one. */
  isModal?: boolean;
  /** In place of the plain tile. Its width is `getItemWidth(useGridWidth(isModal))`. */
  renderItem?: ListRenderItem<ProductRecord>;
}

export function useGridWidth(isModal = false) {
  const { width } = useWindowDimensions();
  const columnWidth = useColumnWidth();
  const share = useIsWide() ? 0.7 : SHARE_OF_WINDOW;
  return isModal ? Math.floor(width * share) : columnWidth;
}

/** A list of the kit as a grid of product tiles: `const Grid = WithProductGrid(PageFlatList<ProductRecord>)`. */
export function WithProductGrid<Props extends object>(List: ComponentType<Props>) {
  function Grid({ isModal, renderItem, ...props }: Omit<Props, 'renderItem'> & GridProps) {
    const gridWidth = useGridWidth(isModal);
    const { height } = useWindowDimensions();
    const columns = getItemsPerRow(gridWidth);
    const cell = { width: getItemWidth(gridWidth) };
    const renderTile: ListRenderItem<ProductRecord> = ({ item, index }) => (
      <Analytics grid_index={index}>
        <ProductCard product={item} style={cell} />
      </Analytics>
    );
    return (
      // A list cannot change its columns: another one takes its place. Its numbers count rows.
      <List
        key={columns}
        numColumns={columns}
        renderItem={renderItem ?? renderTile}
        keyExtractor={keyOf}
        initialNumToRender={Math.ceil(height / TILE.USUAL_HEIGHT)}
        maxToRenderPerBatch={2}
        windowSize={3}
        {...(props as Props)}
      />
    );
  }
  Grid.displayName = `WithProductGrid(${List.displayName ?? List.name})`;
  return Grid;
}

const keyOf = ({ key }: ProductRecord) => String(key);
