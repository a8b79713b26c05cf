import { getCalculatedTipOptions } from './getCalculatedTipOptions';
import { getIsOrderDeliveryFree, getOrderDeliveryFee } from './orderAmounts';
import * as tips from './tipAnalytics';
import {
  buildPlanTypeClickedForCheckoutPPO,
  orderCompletedAnalytics,
} from './workflows/checkoutAnalytics';

const orderWith = (amounts: Record<string, string | undefined>) => ({
  id: 5,
  display_values: Object.entries(amounts).flatMap(([key, value]) =>
    value ? { key, value, display_name: key } : [],
  ),
});

test.each([
  ['$7.99', false, 7.99],
  ['$0.00', false, 0],
  ['free', true, NaN],
  [undefined, false, 0],
])('a delivery fee of %j', (delivery_fee, isFree, fee) => {
  const order = orderWith({ delivery_fee });
  expect([getIsOrderDeliveryFree(order), getOrderDeliveryFee(order)]).toEqual([isFree, fee]);
});

test.each([
  ['$74.99', '$10.00', 'recommended', 10],
  ['$75.00', '$10.00', 'custom', 10],
  ['$75.00', '$11.25', 'recommended', 11.25],
  ['$1,234.50', '$123.45', 'recommended', 123.45],
  ['$80.00', '$0.00', null, null],
  ['$80.00', undefined, null, null],
])('on %s a tip of %j is reported as %j', (subtotal, tip, tip_type, tip_value) => {
  expect(tips.buildShopperTippedAnalytics(orderWith({ subtotal, tip }), 'checkout')).toEqual({
    shopper_id: null,
    tip_type,
    tip_value,
    not_now_tip: tip_value === null,
    original_tip_source: 'checkout',
    order_id: 5,
  });
});

test('after delivery the tip is the order’s own field, before it the line of its summary', () => {
  const order = { ...orderWith({ tip: '$5.00' }), tip: 8, driver: {} };
  const receipt = tips.buildShopperTippedForOrderReceipt(order, 'after_delivery', true);
  expect(receipt).toMatchObject({ tip_value: 8, tip_type: 'custom' });
  expect(receipt).not.toHaveProperty('shopper_id');
  expect([
    tips.buildShopperTipUpdatedForOrderReceipt(order, 'after_delivery', 3, false),
    tips.buildShopperTipUpdatedAnalytics(order, 'upcoming_order', 3, false),
  ]).toMatchObject([
    { shopper_id: null, existing_tip_value: 3, new_tip_value: 8, new_tip_type: 'recommended' },
    { shopper_id: '', existing_tip_value: 3, new_tip_value: 5 },
  ]);
});

test.each([
  [false, 3, 15, 'recommended'],
  [false, 0, 7, 'custom'],
  [true, 2, 10, 'first_default'],
  [true, -1, null, 'no_default'],
  [false, 4, null, 'no_default'],
  [false, undefined, null, 'no_default'],
])('first order: %j, preferred place %j', (isFirst, place, default_tip_value, default_tip_type) => {
  const options = getCalculatedTipOptions(40, true);
  expect(tips.buildDefaultTipTracking(isFirst, place, 7, options)).toEqual({
    default_tip_value,
    default_tip_type,
  });
});

test('a fee is reported in cents, and an order that costs nothing without a total', () => {
  expect(buildPlanTypeClickedForCheckoutPPO(9.95).user_option_billing_amount).toBe(995);
  expect(orderCompletedAnalytics(orderWith({ total: '$0.00' }))).toMatchObject({
    total: null,
    revenue: null,
    products: [{ price: null, quantity: 0 }],
  });
});
