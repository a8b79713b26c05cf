import type { Coupon, Promotion } from './offers';
import type { Id, Instant, Url } from './people';

/** What the servers send about products, categories, shelves and the cart. */
export interface Product {
  /** Both ids are the same: a requested product is known by the first, a bought one by the second. */
  product_id: Id;
  id: Id;
  display_name: string;
  name: string;
  brand_name: string;
  size: string;
  /** Simple HTML. */
  description: string;
  bullet_points: string[];
  /** Dollars; by weight: for a pound. */
  price: number;
  sale_price: number;
  on_sale: boolean;
  /** `sale_price` is half the price then, so that sums need no rule of their own. */
  bogo: boolean;
  product_type: 'normal' | 'by weight';
  unit_of_measure?: string;
  unit_weight?: number;
  has_custom_label?: boolean;
  /** ['banana', 'bananas'] */
  description_label?: [one: string, many: string];
  categories: { id: Id; name: string; terms_required: boolean }[];
  image: { url: Url; original_size_url: Url; webp_url: Url; is_placeholder: boolean };
  image_url: Url;
  images?: Url[];
  secondary_images: Url[];
  oos: boolean;
  low_stock: boolean;
  purchase_limit?: number;
  featured: boolean;
  bought: boolean;
  for_you: boolean;
  coupon_id?: string;
  is_healthy_choice: boolean;
  attributes: Attribute[];
  /** Left out, not empty, where the customer's saved answers shall count. */
  nutrition_attributes_for_you?: Attribute[];
  ingredients?: string;
  allergen_info?: string;
  choking_hazard?: string;
  nutritional_details?: { products: NutritionEntry[] };
  beacons?: { onViewBeacon: Url; onClickBeacon: Url };
  cpg_promotions: ProductPromotion[];
  parent_product_id?: Id;
  variation_color?: string;
  variation_size?: string;
  variation_parent?: boolean;
  /** On the parent and on each variation, which is a product of its own. */
  parent?: ProductFamily;
}
export interface NutritionEntry {
  name: string;
  ingredients: string;
  warnings: string;
  audience: string;
  labels: LabelRow[];
}
export interface LabelRow {
  name: string;
  value: string;
  daily_value?: string;
  /** 1 is indented. */
  level: 0 | 1;
}
interface Attribute {
  slug: string;
  tag: string;
}
interface ProductFamily {
  product_id: Id;
  relationship: string;
  total_colors: number;
  variation_products: {
    product_id: Id;
    relationship: string;
    variation_color: string;
    variation_size: string;
    size: string;
    price: number;
    sale_price: number;
    available: boolean;
    image_url: Url;
    display_name: string;
  }[];
  variation_colors?: { color: string; swatch_url?: Url }[];
  variation_sizes?: { size: string }[];
}
export interface ProductPromotion extends Promotion {
  white_label_key: string;
  start_date: Instant;
  category_id: Id;
  /** The label on the card, which hides the coupon. */
  category_name: string;
  display_title: string;
}

export interface Category {
  id: Id;
  name: string;
  alias?: string;
  image_url: Url;
  level: 1 | 2 | 3;
  is_sale_category: boolean;
  children: Category[];
}
export interface CategoryLink {
  category_id: Id;
  category_name: string;
  parent_category_name: string;
  image_url: Url;
}

export interface Shelf {
  type: string;
  name: string;
  items: object[];
  metadata: { coupons?: Coupon[]; [name: string]: unknown };
}
export interface Facet {
  facet: 'categories' | 'brands' | 'active_deals';
  /** Categories are named with their parents: 'Produce > Fruit > Apples'. */
  items: { id?: Id; name: string; count: number }[];
}
export interface VisualFacet {
  name: string;
  type?: string;
  image: Url;
  category_id?: Id;
}
export interface Bundle {
  bundle_id: Id;
  display_name: string;
  bundle_price: number;
  anchor_product: Product;
  tags: string[];
  products: Product[];
}
export interface Endcap {
  id: Id;
  title: string;
  image_background_url: Url;
  /** 'larko://search?query=coffee' */
  click_uri: string;
  slot_position: number;
  slot_size: number;
  view_scope_title: string;
  view_scope_id: string;
  category_id: Id;
  category_name: string;
  version: number;
}
export interface Suggestion {
  type: 'personalized_recent' | 'personalized_popular' | 'standard';
  term: string;
}

export interface Cart {
  shopping_cart_lines: CartLine[];
  is_alcohol: boolean;
  requested_subtotal: number;
  is_healthy_choice_customer: boolean;
}
export interface CartLine {
  /** Without quantity and note, which would win over those of the line. */
  product: Product | { name: string };
  qty: number;
  note: string;
  coupon_id?: string;
  product_type: 'Product' | 'CustomProduct';
}
export type BackupChoice = (Product & { isAvailable: boolean }) | { do_not_sub: true };
