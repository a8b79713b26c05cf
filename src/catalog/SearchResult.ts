import type { ServerCoupon } from '../coupons/CouponRecord';
import type { ProductRecord } from '../products/ProductRecord';
import type { Facet, FacetItem } from './FacetItem';
import type { SearchQuery } from './queryBuilder';
import type { ShelfRecord } from './ShelfRecord';

/** One page of a search. */
export interface SearchResult {
  query: SearchQuery;
  hits: ProductRecord[];
  /** Some terms are answered with shelves in place of products. */
  shelves: ShelfRecord[];
  facets: Facet[];
  visual_facets: FacetItem[];
  bundles: BundleRecord[];
  endcaps: EndcapRecord[];
  /** From 1. */
  page: number;
  hits_per_page: number;
  total_hits: number;
  /** Of its products. */
  coupons?: ServerCoupon[] | null;
  experiment_variant?: { search_visual_facets_mobile?: boolean };
}

/** Products that are offered together with one of the hits. */
export interface BundleRecord {
  id: number;
  title: string;
  price: number;
  anchorProduct: ProductRecord;
  tags: string[];
  products: ProductRecord[];
}

/** A banner among the hits. */
export interface EndcapRecord {
  id: number;
  title: string;
  image: string;
  deepLink: string;
  slotPosition: number;
  /** As many products wide. */
  slotSize: number;
  viewScopeTitle: string;
  viewScopeId: string;
  categoryId: number;
  categoryName: string;
  version: number;
}
