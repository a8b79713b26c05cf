import type { Color } from '../../components/theme/colors';
import { isOutOfStockNow } from '../../products/availability';
import { isLowStock } from '../../products/productKinds';
import type { ProductRecord } from '../../products/ProductRecord';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

export interface Badge {
  /** Seen and spoken. */
  text: string;
  background: Color;
  color: Color;
}
export const BADGES = {
  FEATURED: { text: TEXT.FEATURED, background: 'ORANGE_DARK', color: 'WHITE' },
  LOW_STOCK: { text: TEXT.LOW_STOCK, background: 'BLUE_LIGHT', color: 'BLUE_DARK' },
  BUY_AGAIN: { text: TEXT.BUY_AGAIN, background: 'TEAL', color: 'WHITE' },
  FOR_YOU: { text: TEXT.FOR_YOU, background: 'PURPLE', color: 'WHITE' },
} as const satisfies Record<string, Badge>;

export const limitBadge = ({ purchaseLimit }: ProductRecord): Badge => ({
  text: format(TEXT.PURCHASE_LIMIT, purchaseLimit ?? ''),
  background: 'BLUE',
  color: 'WHITE',
});

/** All that mark a product. A picture has room for the first one; a screen reader hears them all. */
export const badgesOf = (product: ProductRecord): Badge[] => [
  ...(product.featured ? [BADGES.FEATURED] : []),
  ...(isLowStock(product) && !isOutOfStockNow(product) ? [BADGES.LOW_STOCK] : []),
  ...(product.bought ? [BADGES.BUY_AGAIN] : []),
  ...(product.for_you ? [BADGES.FOR_YOU] : []),
];
