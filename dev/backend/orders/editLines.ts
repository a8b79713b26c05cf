import type { KeptOrderLine } from '../pay/kept';
import { refuse } from '../refuse';
import { checkLimit, checkSupply } from '../shop/checkSupply';
import { isAlcohol } from '../shop/isAlcohol';
import { findProduct } from '../shop/productRecord';
import { addUp, readQuantity } from '../shop/quantities';
import type { KeptOrder, World } from '../world';
import { checkAlcohol } from './checkAlcohol';
import { orderLine, productLines } from './orderLines';
import { shopOfOrder } from './orderRecord';

/** A product by its id, or a special request by its name. */
export interface Entry {
  id?: number | string | null;
  name?: string;
  qty?: number;
  note?: string | null;
  coupon_id?: string | null;
  alcohol_terms_accepted?: boolean;
}

const isFor = ({ id, name }: Entry, { requested_product: product }: KeptOrderLine) =>
  'price' in product ? product.id === Number(id) : !id && product.description === name;

function newLine(world: World, order: KeptOrder, entry: Entry, others: KeptOrderLine[]) {
  const shop = shopOfOrder(world, order);
  const { id, name, note, coupon_id } = entry;
  const qty = readQuantity(entry.qty);
  if (id) {
    const product = findProduct(world, shop, id);
    checkSupply(product, qty, true);
    if (product && isAlcohol(product)) {
      const isAccepted =
        entry.alcohol_terms_accepted || productLines(others).some((one) => isAlcohol(one.product));
      checkAlcohol(world, shop.customer, { isPickup: order.shop_only, isAccepted });
    }
  } else if (!name?.trim()) throw refuse(422, 'Please name a product.');
  const subject = id ? { product_id: Number(id) } : { name };
  const lineId = Math.max(0, ...others.map((line) => line.id)) + 1;
  const wanted = { ...subject, qty, note: note ?? '', coupon_id: coupon_id ?? undefined };
  return orderLine(world, shop, wanted, lineId);
}

/** The lines after one more step. */
export function withAdded(world: World, order: KeptOrder, lines: KeptOrderLine[], entry: Entry) {
  const old = lines.findLast((line) => isFor(entry, line));
  if (!old) return [...lines, newLine(world, order, entry, lines)];
  const requested_qty = addUp(old.requested_qty, readQuantity(entry.qty));
  if (entry.id)
    checkSupply(findProduct(world, shopOfOrder(world, order), entry.id), requested_qty, false);
  const coupon_id = entry.coupon_id ?? old.coupon_id;
  return lines.map((line) => (line === old ? { ...old, requested_qty, coupon_id } : line));
}

/** A line that stays is not refused for what has become of its product. */
function changedLine(old: KeptOrderLine, entry: Entry): KeptOrderLine {
  const requested_qty = readQuantity(entry.qty);
  if (!('price' in old.requested_product)) return { ...old, requested_qty };
  checkLimit(old.requested_product, requested_qty);
  const coupon_id = entry.coupon_id ?? old.coupon_id;
  return { ...old, requested_qty, notes: entry.note ?? '', coupon_id };
}

/** The lines that a whole list names, and no others. */
export function linesOfList(world: World, order: KeptOrder, entries: Entry[]) {
  const unnamed = new Set(order.order_lines);
  const lines: KeptOrderLine[] = [];
  for (const entry of entries) {
    const old = [...unnamed].find((line) => isFor(entry, line));
    if (old) unnamed.delete(old);
    const others = [...order.order_lines, ...lines];
    lines.push(old ? changedLine(old, entry) : newLine(world, order, entry, others));
  }
  return lines;
}
