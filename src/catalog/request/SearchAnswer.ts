import type { ServerProduct } from '../../products/ServerProduct';
import type { SearchResult } from '../SearchResult';
import type { ShelfRecord } from '../ShelfRecord';

/** One page of a search, as the server sends it. */
export interface SearchAnswer extends Pick<
  SearchResult,
  'page' | 'hits_per_page' | 'total_hits' | 'coupons' | 'experiment_variant'
> {
  hits?: ServerProduct[] | null;
  shelves?: ShelfRecord[] | null;
  facets?: ServerFacet[] | null;
  visual_facets?: ServerFilter[] | null;
  bundles?: ServerBundle[] | null;
  endcaps?: ServerEndcap[] | null;
}

export interface ServerFacet {
  facet: string;
  items?: ServerFilter[] | null;
}
/** An item of a facet, or a visual facet. */
export interface ServerFilter {
  /** Of a category its path: "Produce > Fruit > Apples". */
  name: string;
  count?: number;
  /** Of a category among the items. */
  id?: number;
  /** Of a category among the visual facets. */
  category_id?: number;
  type?: string;
  image?: string;
}
export interface ServerBundle {
  bundle_id: number;
  display_name: string;
  bundle_price: number;
  anchor_product: ServerProduct;
  tags?: string[] | null;
  products?: ServerProduct[] | null;
}
export interface ServerEndcap {
  id: number;
  title: string;
  image_background_url: string;
  click_uri: string;
  slot_position: number;
  slot_size: number;
  view_scope_title: string;
  view_scope_id: string;
  category_id: number;
  category_name: string;
  version: number;
}
