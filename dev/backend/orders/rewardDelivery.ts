import { instantIn } from '../instant';
import { centsOf, dollarsOf, sum } from '../pay/money';
import { promotionRecord, promotionsFor } from '../shop/promotionRecord';
import type { Account, KeptOrder, World } from '../world';
import { boughtLines } from './fillLines';
import { productLines } from './orderLines';
import { shopOfOrder } from './orderRecord';

/** What a trip to the store would have taken. */
const SECONDS_SAVED = 3600;

export function addPurchases(customer: Account, order: KeptOrder) {
  const ids = new Set(productLines(boughtLines(order)).map(({ product }) => product.id));
  const { purchases = [] } = customer;
  customer.purchases = [
    // What the customer has hidden stays so.
    ...Array.from(
      ids,
      (id) => purchases.find(({ product_id }) => product_id === id) ?? { product_id: id },
    ),
    ...purchases.filter(({ product_id }) => !ids.has(product_id)),
  ];
}

function addSavings(customer: Account, order: KeptOrder) {
  const line = order.display_values.find(({ key }) => key === 'savings');
  const onSale = productLines(boughtLines(order)).filter(({ product }) => product.on_sale);
  const saved = sum([
    centsOf(Number(line?.value.replace(/[^\d.]/g, ''))),
    ...onSale.map(({ product, qty }) => centsOf((product.price - product.sale_price) * qty)),
  ]);
  const { cents = 0, seconds = 0 } = customer.savings ?? {};
  customer.savings = { cents: cents + saved, seconds: seconds + SECONDS_SAVED };
}

/** What a delivered order leaves its customer: a history, and the credits that it has earned. */
export function rewardDelivery(world: World, order: KeptOrder) {
  const shop = shopOfOrder(world, order);
  const { customer } = shop;
  const lines = productLines(boughtLines(order));
  addPurchases(customer, order);
  addSavings(customer, order);
  for (const promotion of promotionsFor(world, shop)) {
    const isReached = promotionRecord(promotion, lines).thresholds[0]!.progress === 1;
    if (promotion.type !== 'spend_get' || promotion.effect_type !== 'credit' || !isReached)
      continue;
    (customer.credits ??= []).push({
      id: world.next_ids.credit++,
      credit_type: 'Promotional credit',
      amount_remaining: dollarsOf(promotion.effect),
      created_at: instantIn(0),
    });
  }
}
