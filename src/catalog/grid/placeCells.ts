import { SEARCH_MODEL_TYPES } from '../../config/constants';
import type { ProductRecord } from '../../products/ProductRecord';
import type { BundleRecord, EndcapRecord } from '../SearchResult';
import type { GridCell } from './GridCell';

const { PRODUCT, ENDCAP, BUNDLE, NONE } = SEARCH_MODEL_TYPES;
const BUNDLE_WIDTH = 2;
/** Keeps two bundles from following each other. */
const PRODUCTS_AFTER_BUNDLE = 2;

export interface GridContent {
  products: ProductRecord[];
  endcaps: EndcapRecord[];
  bundles: BundleRecord[];
}

/**
 * The cells of a grid, row after row. Products fill the gap before a wide cell; where there are not enough
 * of them yet, it is left out. More products never change the cells before that gap.
 */
export function placeCells({ products, endcaps, bundles }: GridContent, columns: number) {
  const cells: GridCell[] = [];
  const remaining = [...products];
  const pendingEndcaps = usableEndcaps(endcaps);
  const pendingBundles = bundles.filter(
    (bundle) => bundle === bundleOf(bundle.anchorProduct, bundles),
  );

  const placeProducts = (count: number) =>
    cells.push(...remaining.splice(0, count).map((data) => ({ type: PRODUCT, data })));
  const placeWide = (cell: GridCell, at: number, width: number) => {
    if (remaining.length < at - cells.length) return false;
    placeProducts(at - cells.length);
    cells.push(cell, ...Array<GridCell>(width - 1).fill({ type: NONE }));
    return true;
  };
  const placeEndcap = (endcap: EndcapRecord) => {
    const width = Math.min(columns, endcap.slotSize);
    const free = columns - (cells.length % columns);
    placeWide({ type: ENDCAP, data: endcap }, cells.length + (width > free ? free : 0), width);
  };
  const placeBundle = (bundle: BundleRecord) => {
    const anchor = cells.length - 1;
    const { at, layout } = spotBelow(anchor, columns);
    const analytics = { bundle_id: bundle.id, anchor_grid_index: anchor };
    if (placeWide({ type: BUNDLE, data: { ...bundle, ...layout }, analytics }, at, BUNDLE_WIDTH))
      placeProducts(PRODUCTS_AFTER_BUNDLE);
  };

  for (;;) {
    const endcap = takeOut(pendingEndcaps, ({ slotPosition }) => slotPosition <= cells.length);
    if (endcap) {
      placeEndcap(endcap);
      continue;
    }
    const [product] = remaining;
    if (!product) return cells;
    placeProducts(1);
    const bundle = takeOut(
      pendingBundles,
      ({ anchorProduct }) => anchorProduct.key === product.key,
    );
    if (bundle) placeBundle(bundle);
  }
}

/** A bundle begins under its anchor, or ends there: in the last column, and in the second, to lie at the edge. */
function spotBelow(anchor: number, columns: number) {
  const anchorColumn = anchor % columns;
  const shift = anchorColumn === 1 || anchorColumn === columns - 1 ? 1 : 0;
  const column = anchorColumn - shift;
  const layout = {
    cutoutLocation: shift ? 'top-right' : 'top-left',
    flushLeft: column === 0,
    flushRight: column >= columns - BUNDLE_WIDTH,
  } as const;
  return { at: anchor + columns - shift, layout };
}

/** Each once, one for a position, and none whose width makes no sense. */
function usableEndcaps(endcaps: EndcapRecord[]) {
  const kept: EndcapRecord[] = [];
  for (const endcap of endcaps) {
    const { id, slotPosition, slotSize } = endcap;
    const isRepeated = kept.some((other) => other.id === id || other.slotPosition === slotPosition);
    if (!isRepeated && Number.isInteger(slotSize) && slotSize >= 1) kept.push(endcap);
  }
  return kept;
}

const bundleOf = ({ key }: ProductRecord, bundles: BundleRecord[]) =>
  bundles.find(({ anchorProduct }) => anchorProduct.key === key);

function takeOut<Item>(items: Item[], isWanted: (item: Item) => boolean) {
  const index = items.findIndex(isWanted);
  return index < 0 ? undefined : items.splice(index, 1)[0];
}
