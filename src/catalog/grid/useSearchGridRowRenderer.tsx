import { type ListRenderItem, View } from 'react-native';
import { useEffectWithPrevious } from '../../components/hooks/useEffectWithPrevious';
import { whileShown } from '../../components/screen/whileShown';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import { ProgressiveRevealShelf } from '../reveal/ProgressiveRevealShelf';
import { useProgressiveReveal } from '../reveal/useProgressiveReveal';
import type { GridRow } from './GridCell';
import { SearchGridRow } from './SearchGridRow';

interface Grid {
  itemWidth: number;
  itemsPerRow: number;
  headerCount: number;
  /** Brings a row to the top. */
  scrollTo: (rowIndex: number) => void;
  onHeaderHeight: (rowIndex: number, height: number) => void;
}

/** The grid's `renderItem`: a header, or a row of cells and perhaps "Often bought with" under it. */
export function useSearchGridRowRenderer(grid: Grid): ListRenderItem<GridRow> {
  const { itemWidth, itemsPerRow, headerCount, scrollTo, onHeaderHeight } = grid;
  const { query, context } = useProgressiveReveal();
  const { shelfIndex, showShelf, hideShelf, takeFirstDraw } = context;
  const links = !query.isError && query.data?.results.length ? query.data : undefined;
  // With other columns it would lie under other products.
  useEffectWithPrevious(
    (formerColumns) => {
      if (formerColumns) hideShelf();
    },
    [itemsPerRow],
  );

  return ({ item: cells, index }) => {
    const [first] = cells;
    if (first?.type === SEARCH_MODEL_TYPES.HEADER)
      return (
        <View onLayout={whileShown(({ height }) => onHeaderHeight(index, height))}>
          {first.data.component}
        </View>
      );
    const hasShelf = links !== undefined && index === shelfIndex;
    return (
      <>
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
      </>
    );
  };
}
