import { isProduct, specialRequestMatcher } from '../products/productKinds';
import type { ProductRecord } from '../products/ProductRecord';
import type { CartItem } from './CustomItem';

/** The line that holds this product, or the special request with this text. */
export function findLine(lines: Iterable<ProductRecord>, item: CartItem) {
  const key = String(item.key);
  const matches = isProduct(item)
    ? (line: ProductRecord) => String(line.key) === key && isProduct(line)
    : specialRequestMatcher(item);
  for (const line of lines) if (matches(line)) return line;
  return undefined;
}
