import type { Endcap, Product } from '../records/catalogue';
import type { Coupon, Promotion, SpecialRequest, Survey } from '../records/offers';
import type { Cents } from '../records/orders';
import type { Id, Instant } from '../records/people';

/** What the world keeps of the things for sale and the offers on them. */
export interface Goods {
  categories: Record<Id, KeptCategory>;
  products: Record<Id, KeptProduct>;
  collections: Record<Id, KeptCollection>;
  coupons: Record<string, KeptCoupon>;
  promotions: Record<Id, KeptPromotion>;
  search_terms: {
    /** What is suggested to everybody. */
    standard: string[];
    /** By term. */
    endcaps: Record<string, KeptEndcap[]>;
    /** By term: the categories whose shelves answer it. */
    shelves: Record<string, Id[]>;
  };
}

/** A hand-picked list of products, which the app knows as a promotion category. */
export interface KeptCollection {
  id: Id;
  name: string;
  /** Its pictures show the first ones. */
  product_ids: Id[];
  tag_line?: string;
  /** The colour of its pictures, and the emoji that lie between its products. */
  look?: { colour: string; motifs: string[] };
}

/** A picture among the hits, which leads to the search for `query`. */
type KeptEndcap = { query: string } & Pick<
  Endcap,
  'id' | 'title' | 'category_id' | 'slot_position' | 'slot_size' | 'version'
>;

/** What an account gathers by shopping. */
export interface Shopping {
  /** By store location. */
  carts?: Record<Id, KeptLine[]>;
  /** Last bought first. */
  purchases?: { product_id: Id; hidden?: boolean }[];
  /** When each was clipped, by coupon id. */
  clipped_coupons?: Record<string, Instant>;
  /** Promotions that count once, and have. */
  used_promotions?: Id[];
  special_requests?: Record<Id, SpecialRequest>;
  /** Newest first. */
  searches?: { recent: string[]; popular: string[] };
  survey?: Survey;
  is_healthy_choice?: boolean;
  /** What all delivered orders have saved. */
  savings?: { cents: Cents; seconds: number };
}

/** A product, or a special request by its name. */
export interface KeptLine {
  product_id?: Id;
  name?: string;
  qty: number;
  note: string;
  coupon_id?: string;
}

export type Pack = 'carton' | 'box' | 'bag' | 'jar' | 'bottle' | 'can' | 'tub' | 'tray' | 'wine';

/** How a product is drawn: an emoji, loose or on the label of a pack. */
export interface Look {
  motif: string;
  pack?: Pack;
}

export interface KeptCategory {
  id: Id;
  name: string;
  motif: string;
  parent_id?: Id;
  alias?: string;
  terms_required?: boolean;
  is_sale_category?: boolean;
  /** Its children are offered as pictures. */
  has_visual_facets?: boolean;
}

type SentAsKept =
  | 'description'
  | 'bullet_points'
  | 'bogo'
  | 'unit_weight'
  | 'has_custom_label'
  | 'description_label'
  | 'oos'
  | 'low_stock'
  | 'purchase_limit'
  | 'featured'
  | 'for_you'
  | 'is_healthy_choice'
  | 'attributes'
  | 'nutrition_attributes_for_you'
  | 'ingredients'
  | 'allergen_info'
  | 'choking_hazard'
  | 'nutritional_details'
  | 'parent_product_id'
  | 'variation_color'
  | 'variation_size'
  | 'variation_parent';

/** With a `unit_weight` it is sold by weight. */
export interface KeptProduct
  extends
    Pick<Product, 'id' | 'name' | 'brand_name' | 'size' | 'price'>,
    Partial<Pick<Product, SentAsKept>> {
  /** The deepest one; those above it follow. */
  category_id: Id;
  /** On sale as long as there is one. */
  sale_price?: number;
  deal_began_at?: Instant;
  /** Missing where there is no picture. */
  look?: Look;
  /** How many pictures follow the first. */
  more_pictures?: number;
  is_sponsored?: boolean;
  /** Stores. */
  not_sold_at?: Id[];
  /** No store sells it any more; old orders still name it. */
  is_gone?: boolean;
  /** On the parent of a family: the colours that have no swatch. */
  colors_without_swatch?: string[];
  /** The categories that it is often bought with. */
  recommended?: { category_ids: Id[]; visual_style: '2.1' | '1' };
  /** What is offered beside it in a search. */
  bundle?: { id: Id; name: string; product_ids: Id[] };
}

export interface KeptCoupon extends Pick<
  Coupon,
  | 'coupon_id'
  | 'face_value'
  | 'description'
  | 'disclaimer'
  | 'coupon_provider'
  | 'expired_at'
  | 'applied_product_quantity'
> {
  store_id: Id;
  /** Where the gallery of coupons lists it. */
  category_id: Id;
  product_ids: Id[];
  /** Its provider does not tell the barcodes of its products. */
  hides_barcodes?: boolean;
}

export interface KeptPromotion extends Omit<
  Promotion,
  'promotion_params' | 'thresholds' | 'valid_through_string' | 'view_scope_title' | 'view_scope_id'
> {
  store_id: Id;
  /** Whom it is for, when it is not for everybody. */
  customer_id?: Id;
  /** The app that it is for. */
  white_label_key: string;
  /** The collection whose products count; 0 where everything does. */
  category_id: Id;
  start_date: Instant;
  effect: Cents;
  effect_type: Promotion['thresholds'][number]['effect_type'];
  threshold_amount: Cents;
  motif: string;
}
