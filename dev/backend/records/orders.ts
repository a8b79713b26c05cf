import type { Product } from './catalogue';
import type { LoyaltyProgram, Promotion } from './offers';
import type { Address, Id, Instant, Url } from './people';

/** '$44.95', '-$2.00', '$0.00' or 'FREE', without thousands separators. */
export type Money = string;
export type Cents = number;

export interface Card {
  id: Id;
  brand: string;
  last_4_digits: string;
  /** '4-2027' or '04/27' */
  exp_date: string;
  default_source: boolean;
  stripe_tokenization_method?: 'apple_pay' | 'google_pay' | 'android_pay';
}

export interface TimeSlot {
  /** Hours from 1970 to its start. */
  time_slot_id: Id;
  /** 'MM/dd/yyyy' */
  date: string;
  available: boolean;
  start_time: Instant;
  end_time: Instant;
  /** '10am' */
  start: string;
  end: string;
}

export interface DisplayValue {
  key: string;
  display_name: string;
  value: Money;
  /** In "savings" only. */
  display_values?: DisplayValue[];
}

/** An order that does not exist yet. */
export interface PricedOrder {
  id: 0;
  display_values: DisplayValue[];
  order_lines: OrderLine[];
  store: OrderStore;
  native_pay: {
    total_to_preapprove: number;
    display_values: { display_name: string; value: number }[];
  };
  available_credit_cards: Card[];
  last_payment_method: 'card' | 'apple_pay' | 'google_pay' | 'android_pay';
  promotions: OrderPromotion[];
  loyalty_program: LoyaltyProgram | null;
  store_location: { id: Id; store_id: Id };
  checkout_banner: string;
  checkout_screen_message: string;
  /** Null where it is not offered: for pickup, and with alcohol in the cart. */
  door_dropoff: boolean | null;
  early_delivery: boolean;
  delivery_fee_waived_reason: FeeWaiver;
}
type FeeWaiver = null | 'promotion' | 'subscription' | 'ppo-pack';

export interface OrderPromotion extends Partial<Promotion> {
  promotion_key: string;
  /** As it was typed. */
  promo_code?: string;
  promotion_invalid_reason?: string;
  delivery_fee_discount?: Cents;
}

export interface Order {
  id: Id;
  status:
    | 'open'
    | 'claimed'
    | 'shopping'
    | 'processed'
    | 'ready for pickup'
    | 'delivered'
    | 'cancelled'
    | 'returned'
    | 'abandoned'
    | 'creating by admin';
  /** Picked up by the customer. */
  shop_only: boolean;
  editable: boolean;
  created_at: Instant;
  delivered_at: Instant | null;
  cancelled_at: Instant | null;
  time_start: Instant;
  time_end: Instant;
  /** 'Today, 3-5pm', as it reads at the moment. */
  time_window: string;
  early_delivery: boolean;
  rescheduled: boolean;
  reschedulable_by_end_time: Instant | null;
  tippable: boolean;
  has_tipped: boolean;
  pretip: boolean;
  /** The answer to a tip names it; of others, not every server's do. */
  tip?: number;
  report_problem_able: boolean;
  store: OrderStore;
  store_name: string;
  circular_image_url: Url;
  total: number;
  cost: number;
  item_count: number;
  /** One a line, '' for a special request. */
  image_urls: Url[];
  customer_address_id: Id;
  customer_address: Address;
  driver: { id: Id; name: string; image_url: Url | null } | null;
  mask_phone_number: string | null;
  credit_card_id: Id;
  available_credit_cards: Card[];
  substitution_preference: 'contact_me' | 'use_best_judgment' | 'do_not_substitute';
  notes: string;
  /** Old ratings only; new ones are in `shopper_rating`. */
  rating: { rating: number } | null;
  shopper_rating: {
    rating: number | null;
    tags: RatingTag[];
    comments: string;
    rated_at: Instant | null;
    rateable: boolean;
  };
  larko_rating: number;
  is_healthy_choice_customer: boolean;
  delivery_fee_waived_reason: FeeWaiver;
  promotions: OrderPromotion[];
  display_values: DisplayValue[];
  order_lines: OrderLine[];
}
export interface OrderStore {
  id: Id;
  name: string;
  store_id: Id;
  store_location_id: Id;
  metro_id: Id;
  circular_image_url: Url;
}
export interface RatingTag {
  id: string;
  display_text: string;
  type: 'shopper';
}

export interface OrderLine {
  id: Id;
  name: string;
  notes: string;
  requested_product: Product | SpecialProduct;
  requested_product_type: 'Product' | 'CustomProduct';
  requested_qty: number;
  actual_product: Product | SpecialProduct | null;
  actual_product_type: 'Product' | 'CustomProduct' | null;
  actual_qty: number | null;
  /** A number: the app would show '$3.49' as $0.00. */
  actual_total: number | null;
  substituted: boolean;
  not_found: boolean;
  customer_order_line_feedback: { reason: string } | null;
}
/** What a customer described instead of choosing it. */
export interface SpecialProduct {
  id: Id;
  description: string;
}
