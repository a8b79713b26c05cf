import type { KeptOrderLine } from '../pay/kept';
import { dollarsOf } from '../pay/money';
import type { Product } from '../records/catalogue';
import type { SpecialProduct } from '../records/orders';
import { backupsFor } from '../shop/backupsFor';
import { isAlcohol } from '../shop/isAlcohol';
import { lineCost } from '../shop/lineCost';
import { findProduct, findProducts } from '../shop/productRecord';
import type { KeptOrder, World } from '../world';
import { shopOfOrder } from './orderRecord';

/** The shopper takes this for the line. */
export function fillWith(line: KeptOrderLine, product: Product | SpecialProduct) {
  const isProduct = 'price' in product;
  line.actual_product = product;
  line.actual_product_type = isProduct ? 'Product' : 'CustomProduct';
  // What stands in for 1.2 pounds may only come in whole packs.
  const isCounted = isProduct && product.product_type !== 'by weight';
  line.actual_qty = isCounted ? Math.ceil(line.requested_qty) : line.requested_qty;
  line.actual_total = isProduct ? dollarsOf(lineCost(product, line.actual_qty)) : 0;
}

/** The customer's own backup; without one, what the shopper may choose. */
function replacementFor(world: World, order: KeptOrder, wanted: Product) {
  const shop = shopOfOrder(world, order);
  const choice = shop.customer.backups?.[order.store_location_id]?.[wanted.id];
  if (choice === 'do_not_sub') return undefined;
  const backup = findProduct(world, shop, choice);
  if (backup && !backup.oos) return backup;
  if (order.substitution_preference === 'do_not_substitute') return undefined;
  return findProducts(world, shop, backupsFor(world, shop, world.products[wanted.id]!)).find(
    (one) => !one.oos && isAlcohol(one) === isAlcohol(wanted),
  );
}

/** Every line is bought as requested, replaced, or not found. */
export function fillLines(world: World, order: KeptOrder) {
  for (const line of order.order_lines) {
    const wanted = line.requested_product;
    const isMissing = 'price' in wanted && world.products[wanted.id]?.oos;
    const taken = isMissing ? replacementFor(world, order, wanted) : wanted;
    if (taken) fillWith(line, taken);
    line.substituted = !!taken && taken !== wanted;
    line.not_found = !taken;
  }
}

/** What was bought, as lines that can be priced. */
export const boughtLines = ({ order_lines }: KeptOrder): KeptOrderLine[] =>
  order_lines.flatMap((line) =>
    line.actual_product
      ? { ...line, requested_product: line.actual_product, requested_qty: line.actual_qty ?? 0 }
      : [],
  );
