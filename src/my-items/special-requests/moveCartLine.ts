import { getCart } from '../../cart/cartCache';
import { addToCart, removeFromCart } from '../../cart/cartMutations';
import { readCartAgain } from '../../cart/cartQuery';
import type { CartItem } from '../../cart/CustomItem';
import { findLine } from '../../cart/findLine';
import { tellFailure } from './useSavedRequest';

/** What a cart or an order knows of a request. */
export const itemNamed = (description: string): CartItem => ({
  description,
  isCustomProduct: true,
});

/**
 * A line is known by its text, so a new text is a new line. Resolves once that one is shown. The old one goes last: a
 * failure loses nothing.
 */
export async function moveCartLine(from: string, to: string) {
  const find = () => findLine(getCart().products.values(), itemNamed(from));
  if (!find() || from.trim() === to.trim()) return;
  await readCartAgain().catch(NOOP); // another device may have changed the line
  const { quantity, note } = find() ?? {};
  if (quantity)
    void addToCart({ product: itemNamed(to), quantity, note })
      .then(() => removeFromCart({ product: itemNamed(from), quantity }))
      .catch(tellFailure);
}
