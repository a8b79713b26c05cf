/*
 * Makes the function that draws one row of the search grid's list. A header row shows its
 * component and reports its height; another row shows its cells, and under them the shelf if the
 * reveal context points at that row and there are results. Both kinds sit in a RestingRow, which
 * is told when the screen is buried.
 */
import type { ListRenderItem } from 'react-native';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import { ProgressiveRevealShelf } from '../reveal/ProgressiveRevealShelf';
import { useProgressiveReveal } from '../reveal/useProgressiveReveal';
import type { GridRow } from './GridCell';
import { RestingRow } from './RestingRow';
import { SearchGridRow } from './SearchGridRow';
import { useIsBuried } from './useIsBuried';

interface Grid {
  itemWidth: number;
  itemsPerRow: number;
  headerCount: number;
  /** Brings a row to the top. */
  scrollTo: (rowIndex: number) => void;
  /**
   * The index is that of the list's row, as in scrollTo.
   */
  onHeaderHeight: (rowIndex: number, height: number) => void;
}

/** The grid's `renderItem`: a header, or a row of cells and perhaps "Often bought with" under it. */
export function useSearchGridRowRenderer(grid: Grid): ListRenderItem<GridRow> {
  const { itemWidth, itemsPerRow, headerCount, scrollTo, onHeaderHeight } = grid;
  const { query, context } = useProgressiveReveal();
  const { shelfIndex, showShelf, hideShelf, takeFirstDraw } = context;
  // Undefined after an error, before there is data and when the results are empty, so an empty
  // shelf is not drawn.
  const links = !query.isError && query.data?.results.length ? query.data : undefined;
  // With other columns it would lie under other products.
  useEffectWithPrevious(
    (formerColumns) => {
      // Without a former number of columns nothing has changed, and the shelf may stay.
      if (formerColumns) hideShelf();
    },
    [itemsPerRow],
  );

  // A stack of searches holds no more than two with products.
  const isResting = useIsBuried();
  return ({ item: cells, index }) => {
    // Header rows hold a single cell, so the first one tells the kind of the whole row.
    const [first] = cells;
    if (first?.type === SEARCH_MODEL_TYPES.HEADER)
      return (
        <RestingRow isResting={isResting} onHeight={(height) => onHeaderHeight(index, height)}>
          {first.data.component}
        </RestingRow>
      );
    const hasShelf = links !== undefined && index === shelfIndex;
    // The first index follows the same rule as in useSearchGridImpressionHandler, and the two must
    // agree: with one header and two columns, row 3 begins at 4.
    return (
      <RestingRow isResting={isResting}>
        <SearchGridRow
          cells={cells}
          rowIndex={index}
          firstGridIndex={(index - headerCount) * itemsPerRow}
          itemWidth={itemWidth}
          itemsPerRow={itemsPerRow}
          showShelf={showShelf}
          isRaised={hasShelf}
        />
        {hasShelf && (
          <ProgressiveRevealShelf
            {...links}
            {...{ shelfIndex, scrollTo, hideShelf, takeFirstDraw }}
          />
        )}
      </RestingRow>
    );
  };
}
