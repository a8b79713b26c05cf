import { useProductInContext } from '../../cart/useProduct';
import type { ProductRecord } from '../../products/ProductRecord';

const NO_LINE = { quantity: 0, normalizedQuantity: 0, note: '' };

/** The opener's record under its line in the cart or the open order. Only the opener knows the variations. */
export function useShownProduct(opened: ProductRecord): ProductRecord {
  const line = useProductInContext(opened);
  return { ...opened, ...NO_LINE, ...line, parent: opened.parent };
}
