/** An offer that the customer clips, as the server sends it. */
export interface ServerCoupon {
  coupon_id: string;
  /** Cents. */
  face_value: number;
  /** Set once the customer has clipped it. */
  clipped_at?: string | null;
  expired_at?: string | null;
  /** How far the cart or the open order is: 100 is all. */
  completion_percent: number;
  /** How many of its products it takes. */
  applied_product_quantity: number;
  /** Those that the cart or the open order holds, once for each piece. */
  qualified_product_ids_in_order?: number[] | null;
  coupon_provider?: string;
  coupon_image?: string;
  description?: string;
  disclaimer?: string;
  /** Its products, where it has a page of them. */
  items_upc12?: string[];
}

/** A coupon with what screens show of it. */
export interface CouponRecord extends ServerCoupon {
  /** How many of its products are there. */
  active: number;
  /** Dollars without the sign: "1.50". */
  savings: string;
  isClipped: boolean;
  isCompleted: boolean;
  showProgressBar: boolean;
  indicatorTitle: string;
  cartIndicatorTitle: string;
  seeMoreLinkText: string;
  expiresAt: string;
  /** Its completion was celebrated once. */
  hasAnimated?: boolean;
}

/** A coupon of which the wallet may know nothing yet. */
export type NamedCoupon = Partial<CouponRecord> & Pick<CouponRecord, 'coupon_id'>;

/** By coupon id. */
export type Wallet = Readonly<Record<string, CouponRecord>>;

/** The server's answer on how far the cart or an order has brought the coupons. */
export interface CouponsProgress {
  savings: { clipped_coupons?: ServerCoupon[] | null; unclipped_coupons?: ServerCoupon[] | null };
}
