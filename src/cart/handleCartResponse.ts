import { normalizeProduct } from '../products/normalizeProduct';
import { hasCustomLabel, isByWeight } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';
import type { ServerProduct } from '../products/ServerProduct';
import type { CartRecord } from './CartRecord';

export interface CartBody {
  shopping_cart_lines?: CartLine[] | null;
  is_alcohol?: boolean;
  requested_subtotal?: number;
  is_healthy_choice_customer?: boolean;
}
interface CartLine {
  note?: string | null;
  qty: number;
  /** "CustomProduct" for a special request. */
  product_type?: string;
  coupon_id?: string | null;
  product: ServerProduct;
}

export function handleCartResponse({ body }: { body: CartBody }): CartRecord {
  const lines = (body.shopping_cart_lines ?? []).map(readLine);
  const count = lines.reduce((sum, line) => sum + getProductQuantity(line), 0);
  const containsAlcohol = !!body.is_alcohol;
  return {
    products: new Map(lines.map((line) => [line.key, line])),
    subtotal: body.requested_subtotal ?? 0,
    totalQuantity: Math.round(count),
    containsAlcohol,
    isAlcoholOnly: containsAlcohol && lines.length > 0 && lines.every((line) => line.termsRequired),
    is_healthy_choice_customer: !!body.is_healthy_choice_customer,
  };
}

const readLine = ({ note, qty, product_type, coupon_id, product }: CartLine) =>
  normalizeProduct({
    note,
    quantity: qty,
    isCustomProduct: product_type === 'CustomProduct',
    coupon_id,
    ...product,
  });

/** What a line adds to the count of the cart: its pieces, or one for whatever is weighed out. */
export const getProductQuantity = (line: ProductRecord) =>
  isByWeight(line) && !hasCustomLabel(line) ? 1 : line.normalizedQuantity;
