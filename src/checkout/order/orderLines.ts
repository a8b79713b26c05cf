import { isProduct } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';

/** A line of an order that is to be priced or placed. */
export interface OrderLineRequest {
  /** A special request has none. */
  requested_product_id?: number;
  /** Pieces, or pounds for what is sold by weight. */
  requested_qty: number;
  notes: string;
  requested_product_type: 'Product' | 'CustomProduct';
  coupon_id?: string | null;
  /** Only a special request has them. */
  requested_product_attributes?: { description: string };
}

type CartProduct = Partial<ProductRecord> & Pick<ProductRecord, 'name' | 'quantity'>;

/** The only way from the cart to an order: one line a product, in the cart's order. */
export const getOrderLinesFromCartProducts = (products: { values(): Iterable<CartProduct> }) =>
  Array.from(products.values(), (product): OrderLineRequest => ({
    requested_product_id: product.id,
    requested_qty: product.quantity,
    notes: product.note ?? '',
    requested_product_type: product.isCustomProduct ? 'CustomProduct' : 'Product',
    ...(isProduct(product)
      ? { coupon_id: product.coupon_id }
      : { requested_product_attributes: { description: product.name } }),
  }));

/** Do both lists order the same? Their sequence does not matter, and no coupon is no coupon. */
export const areSameOrderLines = (one: OrderLineRequest[], other: OrderLineRequest[]) =>
  contentOf(one) === contentOf(other);

/** The same, whatever their coupons: a placed order does not name them, and has used them up. */
export const areSameProducts = (one: OrderLineRequest[], other: OrderLineRequest[]) =>
  areSameOrderLines(one.map(withoutCoupon), other.map(withoutCoupon));
const withoutCoupon = (line: OrderLineRequest) => ({ ...line, coupon_id: undefined });

const contentOf = (lines: OrderLineRequest[]) =>
  lines
    .map((line) =>
      JSON.stringify([
        line.requested_product_attributes?.description ?? line.requested_product_id,
        line.requested_qty,
        line.notes,
        line.coupon_id ?? null,
      ]),
    )
    .sort()
    .join();
