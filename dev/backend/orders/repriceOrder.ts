import { centsOf, dollarsOf, moneyText } from '../pay/money';
import { priceFields } from '../pay/moneyLines';
import { priceOrder } from '../pay/priceOrder';
import type { Cents } from '../records/orders';
import type { Account, KeptOrder, World } from '../world';
import { shopOfOrder, zoneOfOrder } from './orderRecord';

/** A customer who owns nothing but what this order was placed with. */
const payerOf = (customer: Account, { spent }: KeptOrder): Account => ({
  ...customer,
  passes: { balance: spent.passes },
  credits: spent.credits.map(({ id, cents }) => ({
    ...customer.credits!.find((credit) => credit.id === id)!,
    amount_remaining: dollarsOf(cents),
    expiration: undefined,
  })),
  used_promo_codes: [],
  used_promotions: [],
});

/** Those on groups of products, and those that it was placed with, which do not end for it. */
function promotionsOf(world: World, { spent }: KeptOrder) {
  const promotions: World['promotions'] = {};
  for (const one of Object.values(world.promotions)) {
    const id = one.promotion_id;
    if (spent.promotions.includes(id)) promotions[id] = { ...one, valid_through: undefined };
    else if (one.type === 'spend_get') promotions[id] = one;
  }
  return promotions;
}

/**
 * Prices an order for these lines. A change never draws on the wallet again, and gives nothing back yet:
 * the next one may need it. What comes back is what the new price uses of it.
 */
export function repriceOrder(world: World, order: KeptOrder, lines = order.order_lines) {
  const shop = shopOfOrder(world, order);
  const price = priceOrder(
    { ...world, promotions: promotionsOf(world, order) },
    { ...shop, customer: payerOf(shop.customer, order) },
    {
      lines,
      tip: centsOf(order.tip),
      promo_codes: order.spent.promo_codes,
      arrival: { time: Date.parse(order.time_start), timezone: zoneOfOrder(world, order) },
    },
  );
  Object.assign(order, priceFields(price), { spent: order.spent });
  return price.spent;
}

/** Nothing else of the price changes: a coupon may have ended since. */
export function setTip(order: KeptOrder, tip: Cents) {
  const total = centsOf(order.total) - centsOf(order.tip) + tip;
  const amounts: Record<string, Cents | undefined> = { tip, total };
  for (const line of order.display_values) {
    const cents = amounts[line.key];
    if (cents !== undefined) line.value = moneyText(cents);
  }
  order.tip = dollarsOf(tip);
  order.total = order.cost = dollarsOf(total);
}
