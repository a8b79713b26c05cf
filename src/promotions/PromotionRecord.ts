/** An offer at the customer's store, as the server sends it. */
export interface PromotionRecord {
  promotion_id: number;
  /** One of PROMOTION_TYPES, or a newer one of the server's. */
  type: string;
  /** "global" is for everybody, any other value for chosen customers. */
  audience: string;
  /** Absent when the offer has no end. */
  valid_through?: string;
}
