import { useLines } from '../../cart/useLines';
import type { ProductRecord } from '../../products/ProductRecord';
import { roundQuantity } from '../../products/quantities';
import { type CardLine, useCardLine } from './useCardLine';

/** `useCardLine` for a tile: what comes in colours or sizes counts all of them, whichever one the tile shows. */
export function useTileLine(given: ProductRecord): CardLine {
  const line = useCardLine(given);
  const ids = given.parent?.variationProducts.map(({ product_id }) => String(product_id));
  const quantity = useLines((lines) => {
    const variations = lines.filter(({ id }) => ids?.includes(String(id)));
    return roundQuantity(variations.reduce((sum, one) => sum + one.normalizedQuantity, 0));
  });
  return ids
    ? { ...line, product: { ...line.product, quantity, normalizedQuantity: quantity } }
    : line;
}
