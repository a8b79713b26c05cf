import { instantIn } from '../instant';
import { priceFields } from '../pay/moneyLines';
import type { Price } from '../pay/priceOrder';
import type { Shop } from '../shop/shopOf';
import type { KeptOrder } from '../world';

type Needed =
  | 'id'
  | 'customer_address'
  | 'time_start'
  | 'time_end'
  | 'credit_card_id'
  | 'order_lines';

/** An order as it is when it has just been placed, unless told otherwise. */
export const openOrder = (
  { customer, store_id, store_location_id }: Shop,
  price: Price,
  details: Pick<KeptOrder, Needed> & Partial<KeptOrder>,
): KeptOrder => ({
  customer_id: customer.id,
  store_id,
  store_location_id,
  status: 'open',
  shop_only: false,
  editable: true,
  created_at: instantIn(0),
  delivered_at: null,
  cancelled_at: null,
  early_delivery: false,
  rescheduled: false,
  reschedulable_by_end_time: null,
  tippable: false,
  has_tipped: false,
  report_problem_able: false,
  driver: null,
  mask_phone_number: null,
  substitution_preference: 'contact_me',
  notes: '',
  rating: null,
  shopper_rating: { rating: null, tags: [], comments: '', rated_at: null, rateable: false },
  larko_rating: 0,
  is_healthy_choice_customer: customer.is_healthy_choice ?? false,
  ...priceFields(price),
  ...details,
});
