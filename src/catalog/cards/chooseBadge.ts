import { isOutOfStockNow } from '../../products/availability';
import { isLowStock } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { TEXT } from '../../text/TEXT';

/** A tile has room for one badge. */
export function chooseBadge(product: ProductRecord) {
  if (product.featured) return TEXT.FEATURED;
  if (isLowStock(product) && !isOutOfStockNow(product)) return TEXT.LOW_STOCK;
  if (product.bought) return TEXT.BUY_AGAIN;
  return product.for_you ? TEXT.FOR_YOU : undefined;
}
