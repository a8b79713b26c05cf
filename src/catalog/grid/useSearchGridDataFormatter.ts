import type { ReactElement } from 'react';
import { SEARCH_MODEL_TYPES } from '../../config/constants';
import type { GridRow } from './GridCell';
import { type GridContent, placeCells } from './placeCells';

/** The rows of the grid: one for each header, then those of the products. */
export function useSearchGridDataFormatter(
  { products, endcaps, bundles }: GridContent,
  itemsPerRow: number,
  headerComponents: ReactElement[],
): GridRow[] {
  'use memo'; // it calls no hook, and the compiler would pass it by
  const cells = placeCells({ products, endcaps, bundles }, itemsPerRow);
  const rows = Array.from({ length: Math.ceil(cells.length / itemsPerRow) }, (_, row) =>
    cells.slice(row * itemsPerRow, (row + 1) * itemsPerRow),
  );
  const headers = headerComponents.map((component, index): GridRow => [
    {
      type: SEARCH_MODEL_TYPES.HEADER,
      data: { id: headerComponents.length - 1 - index, component },
    },
  ]);
  return [...headers, ...rows];
}
