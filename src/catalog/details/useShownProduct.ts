import { findLine } from '../../cart/findLine';
import { useLines } from '../../cart/useLines';
import type { ProductRecord } from '../../products/ProductRecord';
import { useProductHere } from '../useProductHere';

const NO_LINE = { quantity: 0, normalizedQuantity: 0, note: '' };

/** The opener's record under its line in the cart or the open order. Only the opener knows the variations. */
export function useShownProduct(opened: ProductRecord | undefined): ProductRecord | undefined {
  const product = useProductHere(opened);
  const line = useLines((lines) => product && findLine(lines, product));
  return product && { ...product, ...NO_LINE, ...line, parent: product.parent };
}
