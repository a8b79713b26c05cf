import { DAY, HOUR, instantIn } from '../instant';
import type { Order, SpecialProduct } from '../records/orders';
import type { Account, World } from '../world';

/** An hour of tomorrow's afternoon in Austin. */
const tomorrowAt = (utcHour: number) => instantIn(DAY).replace(/T.*/, `T${utcHour}:00:00Z`);

const wish = (id: number, description: string, qty: number): Order['order_lines'][number] => ({
  id,
  name: description,
  notes: '',
  requested_product: { id, description } satisfies SpecialProduct,
  requested_product_type: 'CustomProduct',
  requested_qty: qty,
  actual_product: null,
  actual_product_type: null,
  actual_qty: null,
  actual_total: null,
  substituted: false,
  not_found: false,
  customer_order_line_feedback: null,
});

const amount = (key: string, display_name: string, value = '$0.00') => ({
  key,
  display_name,
  value,
});

/** One that was put off, and can be put off again for three hours: the app is sent to it by a link. */
export const demoOrders = (ana: Account): World['orders'] => ({
  100218: {
    id: 100218,
    customer_id: ana.id,
    store_id: 1,
    store_location_id: 101,
    customer_address: { ...ana.addresses[2001]! },
    status: 'open',
    shop_only: false,
    editable: true,
    created_at: instantIn(-30 * HOUR),
    delivered_at: null,
    cancelled_at: null,
    time_start: tomorrowAt(21),
    time_end: tomorrowAt(22),
    early_delivery: false,
    rescheduled: true,
    reschedulable_by_end_time: instantIn(3 * HOUR),
    tippable: false,
    has_tipped: false,
    pretip: false,
    tip: 0,
    report_problem_able: false,
    driver: null,
    mask_phone_number: null,
    credit_card_id: 901,
    substitution_preference: 'contact_me',
    notes: 'The bell is broken, please knock.',
    shopper_rating: { rating: null, tags: [], comments: '', rated_at: null, rateable: false },
    larko_rating: 0,
    delivery_fee_waived_reason: null,
    promotions: [],
    rating: null,
    is_healthy_choice_customer: false,
    total: 10,
    cost: 10,
    display_values: [
      amount('subtotal', 'Subtotal'),
      amount('delivery_fee', 'Delivery Fee', '$10.00'),
      {
        ...amount('savings', 'Savings'),
        display_values: [
          amount('promotion_discount', 'Promotions'),
          amount('coupons', 'Coupons'),
          amount('hc_credit', 'Healthy Choice'),
          amount('credits', 'Credits'),
        ],
      },
      amount('tip', 'Tip'),
      amount('tax', 'Tax'),
      amount('total', 'Total', '$10.00'),
    ],
    order_lines: [wish(1, 'A big bunch of basil', 1), wish(2, 'Two ripe mangoes', 2)],
  },
});

export const demoShoppers = (): World['shoppers'] => ({
  31: {
    id: 31,
    name: 'Ana Ruiz',
    image_url: '/media/240x240/ana-ruiz.png',
    chosen_name: 'Annie',
    chosen_name_entered: true,
    last_name: 'Ruiz',
  },
});
