import type { LoyaltyProgramRecord } from '../../loyalty/LoyaltyProgramRecord';
import type { OrderRecord } from '../../orders/OrderRecord';
import type { ServerOrder } from '../../orders/ServerOrder';
import type { NativePayKind } from '../../payments/PaymentMethodRecord';
import type { PromotionRecord } from '../../products/PromotionRecord';
import type { DisplayValue } from '../DisplayValue';

/** What the server tells of an order that it has priced, beside the fields of every order. */
export interface PriceFields {
  native_pay?: {
    /** Dollars, as are the lines of the device's sheet. */
    total_to_preapprove: DisplayValue['value'];
    display_values: Pick<DisplayValue, 'display_name' | 'value'>[];
  };
  last_payment_method?: NativePayKind | 'card' | null;
  promotions?: OrderPromotion[];
  loyalty_program?: OrderLoyaltyProgram | null;
  /** Where a pickup order is collected. */
  store_location?: { id: number; store_id: number };
  checkout_banner?: string | null;
  checkout_screen_message?: string | null;
  /** Null where leaving the order at the door is not offered. */
  door_dropoff?: boolean | null;
  /** One of DELIVERY_FEE_WAIVED_REASONS, "subscription" or "ppo-pack". */
  delivery_fee_waived_reason?: string | null;
}

/** A price has names of its own for the program's id and the customer's number in it. */
export interface OrderLoyaltyProgram extends LoyaltyProgramRecord {
  program_id?: number;
  loyalty_identifier?: string | null;
}

export interface OrderPromotion extends Partial<PromotionRecord> {
  promotion_key: string;
  /** As it was typed. An offer that needs no code has none. */
  promo_code?: string;
  /** For the customer to read. */
  promotion_invalid_reason?: string | null;
}

/** An order that is priced, and does not exist yet. */
export interface CheckoutOrder extends OrderRecord, PriceFields {}

/** The server's answer to a placing, as it comes. */
export interface PlacedOrder extends ServerOrder {
  /** Dollars. */
  delivery_fee?: number | null;
  door_dropoff?: boolean | null;
  /** The order has earned a delivery pass, which lasts until that date. */
  should_get_free_shop?: boolean;
  shop_expire_date?: string | null;
}
