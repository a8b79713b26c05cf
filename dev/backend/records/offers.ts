import type { Product } from './catalogue';
import type { Cents } from './orders';
import type { Id, Instant, Url } from './people';

/** What the servers send about offers, the customer's lists, passes and credits. */
export interface Coupon {
  coupon_id: string;
  face_value: Cents;
  description: string;
  disclaimer: string;
  coupon_image: Url;
  coupon_provider: string;
  expired_at: Instant;
  applied_product_quantity: number;
  items_upc12?: string[];
  clipped_at: Instant | null;
  completion_percent: number;
  /** An id once for each unit: the app counts them. */
  qualified_product_ids_in_order: Id[];
}

export interface Promotion {
  promotion_id: Id;
  type:
    | 'next-order-discount'
    | 'delivery-fee-member'
    | 'delivery-fee-non-member'
    | 'spend_get'
    | 'referral';
  audience: 'global' | 'targeted';
  display_name: string;
  display_description: string;
  category_name: string;
  terms: string;
  full_terms_title?: string;
  full_terms_url?: Url;
  valid_through?: Instant;
  /** '6/30' */
  valid_through_string?: string;
  view_scope_title: string;
  view_scope_id: string;
  promotion_params: { id: Id; category_id: Id; position: number; images: { image_url: Url }[] };
  /** One. */
  thresholds: {
    progress: number;
    effect: Cents;
    effect_type: 'credit' | 'subtotal_discount';
    threshold_amount: Cents;
    remaining_amount: Cents;
  }[];
}

export interface FavoritesGroup {
  id: Id;
  title: string;
  description: string;
  context: { group_key: string };
  products: (Product & { quantity: number })[];
}
export interface SpecialRequest {
  id: Id;
  /** 1 to 200 characters. */
  description: string;
  updated_at: Instant;
  metro_id: Id;
  store_id: Id;
  store_location_id: Id;
}
export interface Survey {
  first_taken_at: Instant | null;
  ignored_at: Instant | null;
  selections: {
    product: { grocery: { general_diet: { id: string }[]; food_label: { id: string }[] } };
  };
}
export interface PreferredShopper {
  id: Id;
  shopper_id: Id;
  name: string;
  shopper_image_url?: Url;
  state: 'requested' | 'removed';
}

export interface LoyaltyProgram {
  /** Lists of programs read the first of each pair, the checkout reads the second: they are equal. */
  id: Id;
  program_id: Id;
  identifier: string;
  loyalty_identifier: string;
  loyalty_type_id: Id;
  name: string;
  callout_text: string;
  description_html: string;
  store: { id: Id; name: string; circular_image_url: Url };
  loyalty_field_values: {
    key: string;
    name: string;
    value: string;
    field_type: 'number' | 'string' | 'phone' | 'tel';
    barcode_scannable: boolean;
  }[];
}

export interface PassBalance {
  balance: number;
  /** 'MM/dd/yyyy' */
  expiration?: string;
}
export interface Package {
  id: Id;
  quantity: number;
  total_cost_cents: Cents;
  is_unlimited: boolean;
  active: boolean;
  text: Record<
    | 'line_item_title'
    | 'line_item_subtitle'
    | 'line_item_value'
    | 'line_item_value_descriptor'
    | 'line_item_callout'
    | 'purchase_title'
    | 'purchase_subtitle'
    | 'purchase_value'
    | 'purchase_original_value'
    | 'purchase_notice',
    string
  >;
}
export interface Subscription {
  id: Id;
  status: 'active' | 'trialing';
  cancel_at_period_end: boolean;
  current_period_end: Instant;
  trial_end: Instant | null;
  refundable: boolean;
  auth_source: 'app';
  /** A record with a plan reads as the unlimited pass. */
  plan?: {
    id: 'grocery_yearly';
    interval: 'year' | 'month';
    amount: Cents;
    membership_code: string;
    trial_period_days: number;
  };
}
export interface Credit {
  id: Id;
  /** 'Healthy Choice' is the allowance. */
  credit_type: string;
  amount_remaining: number;
  expiration?: Instant;
  created_at: Instant;
}
export interface ReferralCodes {
  code: string;
  urls: ({ amount: number } & Record<
    | 'name'
    | 'subtitle'
    | 'description'
    | 'share_subject'
    | 'share_message'
    | 'url'
    | 'terms_title'
    | 'terms_part_1'
    | 'terms_part_2'
    | 'terms_disclaimer',
    string
  >)[];
}
