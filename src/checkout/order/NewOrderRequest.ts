import type { StoreParams } from '../../shopping/shopSelectors';
import type { OrderLineRequest } from './orderLines';

/** What a price depends on. Absent, null and 0 are three things to the server. */
interface PricingFields extends Omit<StoreParams, 'store_location_id'> {
  store_location_id?: number | null;
  customer_address_id?: number | null;
  credit_card_id?: number | null;
  time_slot_id?: number;
  tip?: number | null;
  /** One of ORDER_DELIVERY_TYPES. */
  order_delivery_type?: string;
  order_lines?: OrderLineRequest[];
  promo_codes?: string[] | null;
}

/** The body that asks for a price. The device's id is added when it is sent. */
export const newOrderDefaults = (fields: PricingFields = {}) => ({
  id: 0,
  store_location_id: null,
  time_window: '',
  customer_id: null,
  credit_card_id: null,
  stripe_transaction_id: '',
  total: 0,
  driver_id: null,
  delivery_id: null,
  notes: '',
  customer_address_id: null,
  created_at: null,
  updated_at: null,
  substitution_preference: null,
  platform: 'App',
  ...fields,
  order_lines: fields.order_lines ?? [],
});
export type NewOrderRequest = ReturnType<typeof newOrderDefaults>;
