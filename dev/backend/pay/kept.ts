import type { Credit, LoyaltyProgram, PassBalance, Subscription } from '../records/offers';
import type { Card, Cents, OrderLine, PricedOrder } from '../records/orders';
import type { Id, Instant } from '../records/people';

/** What a customer pays and saves with, and what the checkout remembers. What is missing, there is none of. */
export interface Wallet {
  /** In order of saving. */
  cards?: KeptCard[];
  last_payment_method?: PricedOrder['last_payment_method'];
  passes?: PassBalance;
  has_discounted_packs?: boolean;
  subscription?: Subscription & { stripe_id: string; created_at: Instant };
  credits?: Credit[];
  used_promo_codes?: string[];
  /** The filled fields of each joined program. */
  loyalty?: Record<Id, Record<string, string>>;
  /** Which of the three suggested tips was given last; 0: none of them, -2: may not tip beforehand. */
  tip_position?: number;
  /** Newest first. */
  order_notes?: string[];
}

export interface KeptCard extends Card {
  /** Every payment with it fails. */
  declines?: boolean;
  /** Pays, but is not among the cards that the account shows. */
  unlisted?: boolean;
}

export interface KeptProgram extends Pick<
  LoyaltyProgram,
  'id' | 'loyalty_type_id' | 'name' | 'callout_text' | 'description_html'
> {
  store_id: Id;
  /** The first one names the member. */
  fields: Omit<LoyaltyProgram['loyalty_field_values'][number], 'value'>[];
}

export interface PromoCode {
  /** In capitals. */
  code: string;
  discount: Cents;
  minimum_subtotal?: Cents;
  valid_through: Instant;
}

export interface KeptOrderLine extends OrderLine {
  coupon_id?: string;
}

/** What an order takes out of its customer's wallet. */
export interface Spent {
  passes: number;
  credits: { id: Id; cents: Cents }[];
  promo_codes: string[];
  promotions: Id[];
}
