import { useSelector } from 'react-redux';
import { findLine } from '../../cart/findLine';
import { getLines, useLines } from '../../cart/useLines';
import { useProduct } from '../../cart/useProduct';
import { announce } from '../../platform/accessibility';
import { isVariationParent } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { roundQuantity, withNormalizedQty } from '../../products/quantities';
import { getCurrentContext } from '../../shopping/contextSelectors';
import { tellLostStep } from '../catalogToasts';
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
  const total = useTotal(given, isTile || isVariationParent(given));
  const { quantity = line.quantity, normalizedQuantity = line.normalizedQuantity } = total ?? {};
  const { note = '', incrementValue: step } = line;
  const context = useSelector(getCurrentContext);
  const product = { ...withNormalizedQty({ ...given, quantity, note }), normalizedQuantity };

  const held = () => findLine(getLines(), given)?.quantity;
  const tell = (action: 'added' | 'removed', press: () => Promise<unknown> | void) => {
    const before = held();
    const change = press();
    // An order may have closed, or ask for the terms of its first alcohol.
    if (!change && held() === before) return;
    change?.catch(tellLostStep(given.name));
    announce(formatProductAccessibilityLabel(product, action, context, step));
  };
  return {
    product,
    context,
    step,
    increment: () => tell('added', line.increment),
    decrement: () => tell('removed', line.decrement),
  };
}

/** One of the family's variations is the product itself, whose family may come without a list of them. */
function useTotal({ id, parent }: ProductRecord, isWanted: boolean) {
  const family = isWanted ? parent : undefined;
  const ids = family && [id, ...family.variationProducts.map((one) => one.product_id)].map(String);
  const total = useLines((lines) => {
    const variations = lines.filter((line) => ids?.includes(String(line.id)));
    return roundQuantity(variations.reduce((sum, line) => sum + line.normalizedQuantity, 0));
  });
  return ids && { quantity: total, normalizedQuantity: total };
}
