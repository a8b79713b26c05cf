import { CHECKOUT_TYPE, PAYMENT_LINE_ITEMS } from '../../config/constants';
import type { getCompletedCouponsAnalytics } from '../../coupons/couponsSelectors';
import { roundQuantity } from '../../products/quantities';
import type { ChosenWindow } from '../newOrderActions';
import type { PlacedOrder } from '../order/CheckoutOrder';
import { getLineItemValue } from '../orderAmounts';

const SINGLE_PASS = 'ONE_TIME_PPO';
/** What a single pass counts for, whatever the fee was. */
const SINGLE_PASS_PRICE = 10;

export const getOrderTotalRequestedQuantities = ({ order_lines }: PlacedOrder) =>
  roundQuantity((order_lines ?? []).reduce((sum, line) => sum + Number(line.requested_qty), 0));

export const buildCheckoutCompleteAnalytics = (
  order: PlacedOrder,
  orderCount: number,
  coupons: ReturnType<typeof getCompletedCouponsAnalytics>,
  wasPromoAttempted: boolean,
  window: ChosenWindow = {},
) => ({
  order_id: order.id,
  order_lines_count: order.order_lines?.length ?? 0,
  cart_value: getLineItemValue(order.display_values, PAYMENT_LINE_ITEMS.SUBTOTAL),
  time_slot_id: window.time_slot_id,
  orders_placed_total: orderCount,
  delivery_option: String(
    order.door_dropoff ? CHECKOUT_TYPE.LEAVE_AT_DOOR : CHECKOUT_TYPE.IN_PERSON,
  ),
  delivery_time_option: order.early_delivery,
  coupons_applied: coupons,
  order_promo_attempted: wasPromoAttempted,
  time_slot_start: window.start_time,
  time_slot_end: window.end_time,
  extended_delivery_window: window.extendedWindow ?? false,
});

export const buildPlanTypeClickedForCheckoutPPO = (fee: PlacedOrder['delivery_fee']) => ({
  display_type: 'page',
  location: 'Checkout',
  user_option: 'ppo',
  // Cents, without the dust that 9.95 times 100 leaves.
  user_option_billing_amount: fee && Number((fee * 100).toPrecision(12)),
});

export const buildUserAcquiredFromCheckoutPPO = (orderId: number) => ({
  subscription_id: String(orderId),
  is_ppo: true,
  is_trial: false,
  plan_id: SINGLE_PASS,
});

export const orderCompletedOneTimePPOAnalytics = (order: PlacedOrder) =>
  saleOf(order, { product_id: SINGLE_PASS, name: 'Passes', price: SINGLE_PASS_PRICE, quantity: 1 });

export const orderCompletedAnalytics = (order: PlacedOrder) =>
  saleOf(order, {
    product_id: 'ORDERS',
    name: 'Orders',
    price: getLineItemValue(order.display_values, PAYMENT_LINE_ITEMS.TOTAL) || null,
    quantity: getOrderTotalRequestedQuantities(order),
  });

const saleOf = (
  order: PlacedOrder,
  product: { product_id: string; name: string; price: number | null; quantity: number },
) => ({
  order_id: String(order.id),
  currency: 'USD',
  total: product.price,
  revenue: product.price,
  products: [product],
});
