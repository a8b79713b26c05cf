import { createContext } from 'react';

/** A screen that is all about one promotion keeps its cards from repeating the promotion's name. */
export const ProductPromoContext = createContext({ hideProductCardPromoIndicator: false });
ProductPromoContext.displayName = 'ProductPromoContext';
