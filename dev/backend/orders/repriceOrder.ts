import { centsOf, dollarsOf, moneyText } from '../pay/money';
import { priceFields } from '../pay/moneyLines';
import { priceOrder } from '../pay/priceOrder';
import type { Cents } from '../records/orders';
import type { Account, KeptOrder, World } from '../world';
import { shopOfOrder } from './orderRecord';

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

/**
 * Prices an order for these lines. A change never draws on the wallet again, and gives nothing back yet:
 * the next one may need it. What comes back is what the new price uses of it.
 */
export function repriceOrder(world: World, order: KeptOrder, lines = order.order_lines) {
  const shop = shopOfOrder(world, order);
  const promotions = Object.entries(world.promotions).filter(
    ([, { type, promotion_id }]) =>
      type === 'spend_get' || order.spent.promotions.includes(promotion_id),
  );
  const { timezone } = world.places[order.customer_address.zip_code]!;
  const price = priceOrder(
    { ...world, promotions: Object.fromEntries(promotions) },
    { ...shop, customer: payerOf(shop.customer, order) },
    {
      lines,
      tip: centsOf(order.tip),
      promo_codes: order.spent.promo_codes,
      arrival: { time: Date.parse(order.time_start), timezone },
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
