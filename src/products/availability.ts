import type { ProductRecord } from './ProductRecord';

/** What is in the cart already still counts as available. */
export const isOutOfStockNow = ({ outOfStock, quantity }: Partial<ProductRecord>) =>
  !!outOfStock && !quantity;

export const isAtLimit = ({ purchaseLimit, quantity = 0 }: Partial<ProductRecord>) =>
  !!purchaseLimit && quantity >= purchaseLimit;
