import { useSelector } from 'react-redux';
import { useLines } from '../../cart/useLines';
import { useProduct } from '../../cart/useProduct';
import { announce } from '../../platform/accessibility';
import { isVariationParent } from '../../products/productKinds';
import type { ProductRecord, VariationParent } from '../../products/ProductRecord';
import { roundQuantity, withNormalizedQty } from '../../products/quantities';
import { getCurrentContext } from '../../shopping/contextSelectors';
import { TEXT } from '../../text/TEXT';
import { formatProductAccessibilityLabel } from './spoken/formatProductAccessibilityLabel';

export interface CardLine {
  /** With the quantity, unit and note that it has in the cart, or in the open order. */
  product: ProductRecord;
  /** "Cart" or "Order". */
  context: string;
  step: number;
  /** One step, which the screen reader is told of. */
  increment: () => void;
  decrement: () => void;
}

/**
 * What a card shows and does of its product's line. It is drawn again only when that line changes. What stands for
 * all its colours and sizes has no line, and counts theirs; so does a tile, whichever of them it shows.
 */
export function useCardLine(given: ProductRecord, { isTile = false } = {}): CardLine {
  const line = useProduct(given);
  const total = useTotal(isTile || isVariationParent(given) ? given.parent : undefined);
  const { quantity = line.quantity, normalizedQuantity = line.normalizedQuantity } = total ?? {};
  const { note = '', incrementValue: step } = line;
  const context = useSelector(getCurrentContext);
  const product = { ...withNormalizedQty({ ...given, quantity, note }), normalizedQuantity };

  const tell = (action: 'added' | 'removed', change: Promise<unknown> | void) => {
    // The cart takes a refused change back. The card shows that; whoever only heard of it must hear this too.
    change?.catch(() => announce(TEXT.CART_BULK_ADD_ERROR_TITLE));
    announce(formatProductAccessibilityLabel(product, action, context, step));
  };
  return {
    product,
    context,
    step,
    increment: () => tell('added', line.increment()),
    decrement: () => tell('removed', line.decrement()),
  };
}

function useTotal(parent: VariationParent | undefined) {
  const ids = parent?.variationProducts.map(({ product_id }) => String(product_id));
  const total = useLines((lines) => {
    const variations = lines.filter(({ id }) => ids?.includes(String(id)));
    return roundQuantity(variations.reduce((sum, line) => sum + line.normalizedQuantity, 0));
  });
  return parent && { quantity: total, normalizedQuantity: total };
}
