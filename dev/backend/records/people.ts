/** What the servers send about people, places and stores. Every field is always there, unless it has a "?". */
export type Id = number;
/** '2026-03-05T17:05:00Z' */
export type Instant = string;
export type Url = string;

export interface TokenData {
  access_token: string;
  refresh_token: string;
  token_type: 'Bearer';
  expires_at: Instant;
  /** '2FA': a code is still to come. */
  scope: '' | '2FA';
}

export type Feature =
  | 'allow_alcohol_pickup'
  | 'velbin_membership_cancellation'
  | 'show_larger_time_window'
  | 'velbin_order_reschedule_ux'
  | 'frontend_dietary_preferences_new_banner'
  | 'frontend_dietary_preferences_home_banner'
  | 'frontend_visa_offer'
  | 'mobile_leadgen';

export type DeliveryType = 'standard' | 'pickup';

export interface Customer {
  id: Id;
  name: string;
  email: string;
  /** Ten digits, or ''. */
  phone: string;
  /** A guest's key to the account, sent by its creation alone. */
  secret?: string;
  created_at: Instant;
  bucket_number: number;
  exempt: boolean;
  /** Dollars off the first order. */
  series_discount?: number;
  default_shopping_address_id: Id | null;
  order_delivery_type: DeliveryType;
  store_id: Id | null;
  /** Where deliveries come from, for customers who pick up too. */
  store_location_id: Id | null;
  metro_id: Id | null;
  metro: { id: Id; name: string } | null;
  store: Store | null;
  subscription: { status: string; stripe_id: string; created_at: Instant } | null;
  config: { stripe_api_public_key: string };
  features: Record<Feature, boolean>;
}

export interface Address {
  id: Id;
  street1: string;
  street2: string;
  city: string;
  state: string;
  zip_code: string;
  /** 'America/Chicago' */
  timezone: string;
  /** '-06:00', as it is today. */
  utc_offset: string;
  order_delivery_type: DeliveryType;
  pickup_store_location_id: Id | null;
  /** The store last chosen for this address. */
  store_id: Id | null;
  store_location_id: Id | null;
}

export interface Store {
  id: Id;
  name: string;
  description: string;
  background_color: string;
  circular_image_url: Url;
  image: Url;
  grocery: boolean;
  delivery_fee_message: string | null;
}

export interface DeliveryStore {
  id: Id;
  name: string;
  description: string;
  circular_image: Url;
  recently_launched: boolean;
}

export interface PickupLocation {
  /** The store's id, like `store_id`. */
  id: Id;
  store_id: Id;
  store_location_id: Id;
  name: string;
  /** '5 Oak Ave, Austin TX, 78702' */
  address: string;
  distance_amount: number;
  distance_unit: 'mi';
  circular_image_url: Url;
  recently_launched: boolean;
}

export interface AuthPreferences {
  session_type: 'password' | 'sso';
  mfa: { status: 'off' | 'pending' | 'on'; channels: AuthChannel[] };
}
export interface AuthChannel {
  id: Id;
  type: 'email';
  value: string;
  default: boolean;
}

/** What is missing is off. */
export interface FeatureToggles {
  preferred_shopper?: {
    preferred_shopper_enabled: boolean;
    preferred_shopper_marketing_enabled?: boolean;
  };
}

export interface ExperimentEligibility {
  /** How many of a thousand take part. */
  tpe: number;
  num_variants: number;
  hash_version: 2;
  subject_type: 'customer' | 'anonymous_user';
  add_new_subjects: boolean;
  last_external_subject_id: number;
  entered: boolean;
  valid_statuses?: string[];
  variant_override?: number;
}
