import { PRODUCT_SHELF_TYPES } from '../config/constants';
import type { ServerCoupon } from '../coupons/CouponRecord';
import type { ProductRecord } from '../products/ProductRecord';

/** A row of products, or of promotions, coupons, categories or brands as the server sends them. */
export interface ShelfRecord<Item = unknown> {
  /** One of KNOWN_SHELF_TYPES, or a newer one of the server's. */
  type: string;
  name: string;
  items: Item[];
  metadata?: ShelfMetadata;
}

/** Each kind of shelf has a few of these. */
export interface ShelfMetadata {
  category_id?: number;
  parent_category?: unknown;
  recommender_type?: string;
  /** "2027-01-31" */
  date?: string;
  design_type?: string;
  image_url?: string;
  tag_line?: string;
  promotion_category_id?: number;
  id?: number;
  name?: string;
  coupons?: ServerCoupon[];
  background_color?: string;
  show_labels?: boolean;
  landing_page_slug?: string;
  landing_page_type?: string;
  link_type?: string;
  link_text?: string;
}

const PRODUCT_KINDS: string[] = Object.values(PRODUCT_SHELF_TYPES);

export const isProductShelf = (shelf: ShelfRecord): shelf is ShelfRecord<ProductRecord> =>
  PRODUCT_KINDS.includes(shelf.type);
