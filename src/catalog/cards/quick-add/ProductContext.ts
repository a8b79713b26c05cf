import { createContext } from 'react';
import type { CardLine } from '../useCardLine';

/** A card hands its line of the cart to its quick-add control: `<ProductContext value={useCardLine(product)}>`. */
export const ProductContext = createContext<Omit<CardLine, 'product'>>({
  context: '',
  step: 0,
  increment: () => {},
  decrement: () => {},
});
ProductContext.displayName = 'ProductContext';
