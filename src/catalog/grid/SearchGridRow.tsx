/*
 * Lays the cells of one grid row side by side and picks what to draw for a cell by its type. The
 * row passes its measures down unchanged, and each cell gets its own index among all cells. Tiles,
 * endcaps and bundles are wrapped in Analytics with that index, so what is reported from inside
 * them can say where it happened.
 */
import { View } from 'react-native';
import { Analytics } from '../../analytics/Analytics';
import { PRODUCT_SOURCES, SCREEN_LOCATIONS } from '../../analytics/vocabulary';
import { cls } from '../../components/theme/classes';
import { applyOpacity, COLORS } from '../../components/theme/colors';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import type { ProductRecord } from '../../products/ProductRecord';
import { ProductCard } from '../ProductCard';
import type { ProgressiveReveal } from '../reveal/WithProgressiveReveal';
import { type GridCell, type GridRow, keyOfCell } from './GridCell';
import { SearchEndcap } from './SearchEndcap';
import { SearchProductBundle } from './SearchProductBundle';

interface InRow extends Pick<ProgressiveReveal, 'showShelf'> {
  /** In the list, where headers count. */
  rowIndex: number;
  itemWidth: number;
  itemsPerRow: number;
}
interface SearchGridRowProps extends InRow {
  cells: GridRow;
  /** Among all cells, where headers do not count. */
  firstGridIndex: number;
  /** It throws a shadow on what lies under it. */
  isRaised: boolean;
}

/**
 * With three columns, a row whose firstGridIndex is 6 gives its cells the indices 6, 7 and 8. The
 * column is part of the key, so two cells of a row stay apart even where keyOfCell gives both the
 * same.
 */
export const SearchGridRow = ({ cells, firstGridIndex, isRaised, ...row }: SearchGridRowProps) => (
  <View style={[cls('flx-row jcfs aifs'), ABOVE, isRaised && RAISED]}>
    {cells.map((cell, column) => (
      <Cell
        key={`${column}-${keyOfCell(cell)}`}
        {...row}
        cell={cell}
        index={firstGridIndex + column}
      />
    ))}
  </View>
);

const ABOVE = { zIndex: 10 };
const RAISED = {
  backgroundColor: COLORS.WHITE,
  boxShadow: `0 5px 2px ${applyOpacity(COLORS.GREY_9, 10)}`,
};

function Cell({ cell, index, ...row }: InRow & { cell: GridCell; index: number }) {
  const { itemWidth, itemsPerRow } = row;
  switch (cell.type) {
    case SEARCH_MODEL_TYPES.PRODUCT:
      return <Tile {...row} product={cell.data} index={index} />;
    case SEARCH_MODEL_TYPES.ENDCAP:
      return (
        <Analytics grid_index={index}>
          <SearchEndcap endcap={cell.data} itemWidth={itemWidth} itemsPerRow={itemsPerRow} />
        </Analytics>
      );
    // With two columns a bundle fills its row; from three on it has tiles beside it and floats.
    // The source stands after the spread and wins over one in the cell's analytics.
    case SEARCH_MODEL_TYPES.BUNDLE:
      return (
        <Analytics
          {...cell.analytics}
          bundle_grid_index={index}
          source={PRODUCT_SOURCES.BUNDLE}
          location={SCREEN_LOCATIONS.SEARCH}
        >
          <SearchProductBundle
            bundle={cell.data}
            itemWidth={itemWidth}
            isFloating={itemsPerRow > 2}
          />
        </Analytics>
      );
    // The cells that placeCells puts behind a wide cell end here. They need no room, since the
    // bundle before them is already drawn two tiles wide.
    default:
      return null;
  }
}

/** Every page makes new cells, but their products stay the same: here the drawing stops. */
const Tile = ({
  product,
  index,
  rowIndex,
  itemWidth,
  showShelf,
}: InRow & { product: ProductRecord; index: number }) => (
  <Analytics grid_index={index}>
    <ProductCard
      product={product}
      rowIndex={rowIndex}
      showShelf={showShelf}
      style={{ width: itemWidth }}
    />
  </Analytics>
);
