import type { Product } from '../records/catalogue';
import type { Cents } from '../records/orders';

/** So much of a product: in a cart, or in an order. */
export interface PricedLine {
  product: Product;
  qty: number;
}

/** Counted in cents and thousandths: in fractions, half a cent can come out just below a half. */
export function lineCost({ price, sale_price, on_sale }: Product, qty: number): Cents {
  const cents = Math.round((on_sale ? sale_price : price) * 100);
  return Math.round((cents * Math.round(qty * 1000)) / 1000);
}

export const subtotalOf = (lines: PricedLine[]): Cents =>
  lines.reduce((sum, { product, qty }) => sum + lineCost(product, qty), 0);
