import { openOrderEdits } from '../orders/orderEdits';
import { isProduct } from '../products/productKinds';
import { quantityDelta } from '../products/quantities';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { store } from '../state/store';
import { addToCart, type CartStep, removeFromCart, updateProduct } from './cartMutations';
import { amountToAdd } from './changes/lines';
import { type CartItem, toCustomItem } from './CustomItem';
import { findLine } from './findLine';
import { getLines, useLines } from './useLines';

/**
 * One product or special request in the cart, or in the open order while one is edited. Numbers and texts only, so
 * that a tile is drawn again when its own line changes, and not otherwise. In the cart, `increment`, `decrement` and
 * `addNote` give a promise that rejects when the change has failed.
 */
export function useProduct(product: CartItem) {
  const quantity = useLines((lines) => findLine(lines, product)?.quantity ?? 0);
  const normalizedQuantity = useLines((lines) => findLine(lines, product)?.normalizedQuantity ?? 0);
  const note = useLines((lines) => findLine(lines, product)?.note);
  const incrementValue = useLines((lines) => quantityDelta(findLine(lines, product) ?? product));

  const increment = (options: Omit<CartStep, 'product'> = {}) => add(product, options);
  const decrement = (amount?: number) => remove(product, amount);
  const addNote = (text: string) => setNote(product, text);
  return {
    quantity,
    normalizedQuantity,
    note,
    incrementValue,
    increment,
    decrement,
    addNote,
    productIncrementValue: incrementValue,
    incrementProduct: increment,
    decrementProduct: decrement,
    addNoteToProduct: addNote,
  };
}

/** The product's whole line, if it has one. Not for tiles: any read of the cart may make it a new object. */
export const useProductInContext = (product: CartItem) =>
  useLines((lines) => findLine(lines, product));

function add(item: CartItem, options: Omit<CartStep, 'product'>) {
  const { product, line, order } = inContext(item);
  if (!order) return addToCart({ ...options, product });

  const amount = amountToAdd(product, line, options.quantity);
  if (!amount) return undefined;
  order.addToOrder(product, amount);
  if (options.note) order.addNoteToProduct(product, options.note);
  return undefined;
}

function remove(item: CartItem, quantity: number | undefined) {
  const { product, line, order } = inContext(item);
  if (!order) return removeFromCart({ product, quantity });
  if (line) order.removeFromOrder(product);
  return undefined;
}

function setNote(item: CartItem, note: string) {
  const { product, order } = inContext(item);
  if (!order) return updateProduct(product, note);
  order.addNoteToProduct(product, note);
  return undefined;
}

/** Looks at the moment of the press: the last drawing may be a press behind. */
function inContext(item: CartItem) {
  const isOrder = getIsCurrentContextOrder(store.getState());
  const line = findLine(getLines(), item);
  const quantity = line?.quantity ?? 0;
  return {
    line,
    product: isProduct(item)
      ? { ...item, quantity, note: line?.note ?? '' }
      : toCustomItem(item, quantity, isOrder),
    order: isOrder ? openOrderEdits() : undefined,
  };
}
