import type { DisplayValue, PricedOrder } from '../records/orders';
import { dollarsOf, moneyText, sum } from './money';
import type { Price } from './priceOrder';

/** Room for weighed items, backups and special requests. */
const PREAPPROVED_ON_TOP = 1000;

const LINES = [
  ['subtotal', 'Subtotal'],
  ['delivery_fee', 'Delivery Fee'],
  ['savings', 'Savings'],
  ['tip', 'Tip'],
  ['tax', 'Tax'],
  ['total', 'Total'],
] as const;
const SAVINGS = [
  ['promotion_discount', 'Promotions'],
  ['coupons', 'Coupons'],
  ['hc_credit', 'Healthy Choice'],
  ['credits', 'Credits'],
] as const;

const amountOf = (price: Price, key: (typeof LINES)[number][0]) =>
  key === 'savings' ? -sum(Object.values(price.savings)) : price[key];

const savingsLines = ({ savings }: Price) =>
  SAVINGS.map(([key, display_name]) => ({ key, display_name, value: moneyText(-savings[key]) }));

export const displayValues = (price: Price): DisplayValue[] =>
  LINES.map(([key, display_name]) => ({
    key,
    display_name,
    value: key === 'delivery_fee' && !price[key] ? 'FREE' : moneyText(amountOf(price, key)),
    ...(key === 'savings' && { display_values: savingsLines(price) }),
  }));

/** A payment sheet wants amounts, not texts. */
export const nativePay = (price: Price): PricedOrder['native_pay'] => ({
  total_to_preapprove: dollarsOf(price.total + PREAPPROVED_ON_TOP),
  display_values: LINES.map(([key, display_name]) => ({
    display_name,
    value: dollarsOf(amountOf(price, key)),
  })),
});

/** What an order keeps of its price. */
export const priceFields = (price: Price) => ({
  display_values: displayValues(price),
  total: dollarsOf(price.total),
  cost: dollarsOf(price.total),
  tip: dollarsOf(price.tip),
  pretip: price.tip > 0,
  delivery_fee_waived_reason: price.delivery_fee_waived_reason,
  promotions: price.promotions,
  spent: price.spent,
});
