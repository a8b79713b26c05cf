import type { ProductRecord } from './ProductRecord';
import { wholePieces } from './quantities';

/** What is in the cart already still counts as available. */
export const isOutOfStockNow = ({ outOfStock, quantity }: Partial<ProductRecord>) =>
  !!outOfStock && !quantity;

export const isAtLimit = (product: Partial<ProductRecord>) =>
  !!product.purchaseLimit &&
  wholePieces(product, product.purchaseLimit - (product.quantity ?? 0)) <= 0;
