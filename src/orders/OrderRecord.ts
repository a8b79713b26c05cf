/** A customer's order. */
export interface OrderRecord {
  id: number;
  /** One of ORDER_STATUS, or a newer one of the server's. */
  status: string;
  store?: { store_id: number; store_location_id: number; metro_id: number };
  customer_address?: { zip_code: string };
  rating?: { rating: number | null } | null;
  shopper_rating?: { rating: number | null } | null;
  tippable?: boolean;
  has_tipped?: boolean;
  rescheduled?: boolean;
  reschedulable_by_end_time?: string | null;
}
