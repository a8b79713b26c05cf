import type { ReactElement } from 'react';
import type { SEARCH_MODEL_TYPES } from '../../config/constants';
import type { ProductRecord } from '../../products/ProductRecord';
import type { BundleRecord, EndcapRecord } from '../SearchResult';

/** Where a bundle's card lies in its row. */
export interface BundleLayout {
  /** The half of the card that points at the anchor product. */
  cutoutLocation: 'top-left' | 'top-right';
  flushLeft: boolean;
  flushRight: boolean;
}
export type PlacedBundle = BundleRecord & BundleLayout;

type Kind = typeof SEARCH_MODEL_TYPES;
export type GridCell =
  | { type: Kind['PRODUCT']; data: ProductRecord }
  | { type: Kind['ENDCAP']; data: EndcapRecord }
  | {
      type: Kind['BUNDLE'];
      data: PlacedBundle;
      analytics: { bundle_id: number; anchor_grid_index: number };
    }
  // Covered by the wide cell before it.
  | { type: Kind['NONE']; data?: undefined }
  | { type: Kind['HEADER']; data: { id: number; component: ReactElement } };
export type GridRow = GridCell[];

export const keyOfCell = ({ type, data }: GridCell) => `${type}-${data?.id}`;
