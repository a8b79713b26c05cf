import type { DisplayValue } from '../checkout/DisplayValue';
import type { PaymentMethodRecord } from '../payments/PaymentMethodRecord';
import type { ProductRecord } from '../products/ProductRecord';

/**
 * A customer's order. Names with an underscore are the server's own, and it sends null for what
 * an order does not have. One that is known from the list alone has few fields, and no lines.
 */
export interface OrderRecord {
  id: number;
  /** One of ORDER_STATUS, or a newer one of the server's. */
  status: string;
  /** The customer picks it up. */
  shop_only?: boolean;
  /** Its lines may still be changed. */
  editable?: boolean;
  rescheduled?: boolean;
  /** Until when it can be moved to another window. */
  reschedulable_by_end_time?: string | null;
  tippable?: boolean;
  has_tipped?: boolean;
  /** A tip was set before delivery. */
  pretip?: boolean;
  tip?: number;
  report_problem_able?: boolean;
  is_healthy_choice_customer?: boolean;
  created_at?: string | null;
  delivered_at?: string | null;
  cancelled_at?: string | null;
  time_start?: string | null;
  time_end?: string | null;
  time_window?: string | null;
  /** By the end of the window, not only within it. */
  early_delivery?: boolean | null;
  store?: OrderStore;
  store_name?: string;
  total?: number;
  cost?: number;
  /** Old ratings only; newer ones are in `shopper_rating`. */
  rating?: { rating: number | null } | null;
  /** Without one, the shopper can be rated. */
  shopper_rating?: ShopperRating | null;
  larko_rating?: number;
  customer_address_id?: number;
  customer_address?: OrderAddress;
  /** Empty until a shopper has taken the order. */
  driver?: { id?: number; name?: string; image_url?: string | null };
  /** The number through which the customer texts the shopper. */
  mask_phone_number?: string | null;
  display_values?: DisplayValue[];
  credit_card_id?: number | null;
  availableCreditCards?: PaymentMethodRecord[];
  substitution_preference?: string;
  notes?: string;
  /** One for each line; that of a special request is empty. */
  imageUrls?: string[];
  circular_image_url?: string;
  item_count?: number;
  order_lines?: OrderLineRecord[];

  /** The card that pays, once it is loaded. */
  paymentMethod?: PaymentMethodRecord;
}

interface OrderStore {
  name?: string;
  store_id: number;
  store_location_id: number;
  metro_id: number;
  circular_image_url?: string;
}
interface OrderAddress {
  street1?: string;
  street2?: string | null;
  city?: string;
  state?: string;
  zip_code: string;
  timezone?: string;
}
interface ShopperRating {
  rating: number | null;
  tags?: RatingTag[];
  comments?: string | null;
  rated_at?: string | null;
  rateable?: boolean;
}
export interface RatingTag {
  id: string;
  display_text: string;
  type: string;
}

export interface OrderLineRecord {
  id: number;
  name: string;
  /** For the shopper. */
  notes?: string | null;
  requested_product: ProductRecord;
  /** "Product", or "CustomProduct" for a special request. */
  requested_product_type: string;
  requested_qty: number;
  /** What the shopper bought. Absent until the line is shopped, like its quantity. */
  actual_product?: ProductRecord;
  actual_product_type?: string | null;
  actual_qty?: number;
  /** Dollars. */
  actual_total?: number | null;
  substituted?: boolean;
  not_found?: boolean;
  customer_order_line_feedback?: { reason: string } | null;
  /** These two only in a reorder: the line's products as the store sells them now, if it does. */
  zarvo_requested_product?: ProductRecord;
  zarvo_actual_product?: ProductRecord;
}

/** The product of a delivered line that the customer finds fault with. */
export type ReportedProduct = Pick<ProductRecord, 'id' | 'price'> & { orderLineId: number };

/** What an edit of an open order is about: a product of the catalogue, or a special request. */
export type OrderedProduct = Partial<ProductRecord> & Pick<ProductRecord, 'name'>;
