/** An offer at the customer's store, as the server sends it. */
export interface PromotionRecord {
  promotion_id: number;
  /** One of PROMOTION_TYPES, or a newer one of the server's. */
  type: string;
  /** "global" is for everybody, any other value for chosen customers. */
  audience: string;
  display_name: string;
  display_description: string;
  category_name?: string;
  terms: string;
  /** A link to the full terms needs both. */
  full_terms_title?: string;
  full_terms_url?: string;
  /** Absent when the offer has no end. */
  valid_through?: string;
  /** For the eye: "6/30". */
  valid_through_string?: string;
  view_scope_title?: string;
  view_scope_id?: string;
  promotion_params: {
    id: number;
    /** Ties the offer to its products. */
    category_id: number;
    position: number;
    /** The first is the offer's picture. */
    images: { image_url: string }[];
  };
  /** Only the first is ever read. */
  thresholds: PromotionThreshold[];
  /** 0 in a copy that shows an offer without the customer's progress. */
  current_value?: number;
}

/** What the customer must spend. Amounts are cents. */
export interface PromotionThreshold {
  /** The share that is reached: 1 is all. */
  progress: number;
  /** What it brings, of a kind of PROMOTION_EFFECT_TYPES. */
  effect: number;
  effect_type: string;
  threshold_amount: number;
  /** Absent when nothing is left to spend. */
  remaining_amount?: number;
}
