import { getCart } from '../../cart/cartCache';
import { addToCart, removeFromCart } from '../../cart/cartMutations';
import type { CartItem } from '../../cart/CustomItem';
import { findLine } from '../../cart/findLine';

/** What a cart or an order knows of a request. */
export const itemNamed = (description: string): CartItem => ({
  description,
  isCustomProduct: true,
});

/** A line is known by its text, so a new text is a new line. The old one goes last: a failure loses nothing. */
export async function moveCartLine(from: string, to: string) {
  const line = findLine(getCart().products.values(), itemNamed(from));
  if (!line || from.trim() === to.trim()) return;
  const { quantity, note } = line;
  await addToCart({ product: itemNamed(to), quantity, note });
  await removeFromCart({ product: itemNamed(from), quantity });
}
