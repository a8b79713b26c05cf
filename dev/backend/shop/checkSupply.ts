import type { Product } from '../records/catalogue';
import { refuse } from '../refuse';

export function checkLimit({ purchase_limit = Infinity }: Product, qty: number) {
  if (qty > purchase_limit) throw refuse(422, `This product is limited to ${purchase_limit}.`);
}

/** Refuses a line that the store could not fill. */
export function checkSupply(product: Product | undefined, qty: number, isNewLine: boolean) {
  if (!product) throw refuse(422, 'This store does not sell this product.');
  if (product.oos && isNewLine) throw refuse(422, 'This product is out of stock.');
  checkLimit(product, qty);
}
