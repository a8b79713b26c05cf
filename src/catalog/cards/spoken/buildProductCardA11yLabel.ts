import { isOutOfStockNow } from '../../../products/availability';
import { price, sizeLabel } from '../../../products/productLabels';
import type { ProductRecord } from '../../../products/ProductRecord';
import { format } from '../../../text/format';
import { TEXT } from '../../../text/TEXT';
import { BADGES, badgesOf } from '../BADGES';
import { createSizeA11yLabel } from './createSizeA11yLabel';

interface SpokenCard {
  product: ProductRecord;
  formatQuantity?: (quantity: number) => string;
  couponAllyText?: string;
  isPromotionHidden?: boolean;
  substitute?: ProductRecord | null;
  doNotSub?: boolean;
  isHealthyChoiceCustomer?: boolean;
  selected?: boolean;
  isSelectionMode?: boolean;
}

/** All that a product's card shows, as one text for the screen reader. */
export function buildProductCardA11yLabel(card: SpokenCard) {
  const { product, formatQuantity = String, couponAllyText, selected, isSelectionMode } = card;
  const { promotion, purchaseLimit } = product;
  const isGone = isOutOfStockNow(product);
  return [
    product.isCustomProduct && TEXT.PRODUCT_CARD_A11Y_SPECIAL_REQUEST,
    product.name,
    createSizeA11yLabel(sizeLabel(product)),
    ...(isGone ? [TEXT.OUT_OF_STOCK] : prices(product)),
    product.bought && BADGES.BUY_AGAIN.text,
    product.bogo && TEXT.PRODUCT_CARD_A11Y_BOGO,
    ...badgesOf(product).map((badge) => badge !== BADGES.BUY_AGAIN && badge.text),
    card.isHealthyChoiceCustomer && !product.is_healthy_choice && TEXT.HEALTHY_CHOICE_INELIGIBLE,
    !isGone && formatQuantity(product.normalizedQuantity ?? 0),
    !card.isPromotionHidden && promotion?.display_title,
    !promotion && !product.outOfStock && !purchaseLimit && couponAllyText,
    purchaseLimit && format(TEXT.PURCHASE_LIMIT, purchaseLimit),
    ...instructions(card),
    isSelectionMode && selected && TEXT.PRODUCT_CARD_A11Y_SELECTED,
  ]
    .filter(Boolean)
    .join('. ');
}

function prices(product: ProductRecord) {
  const { onSale, isCustomProduct } = product;
  const regular = price(product);
  return [
    onSale && format(TEXT.PRODUCT_CARD_A11Y_SALE_PRICE, price(product, true)),
    !isCustomProduct && (onSale ? format(TEXT.PRODUCT_CARD_A11Y_ORIGINAL_PRICE, regular) : regular),
  ];
}

function instructions({ product: { note }, substitute, doNotSub }: SpokenCard) {
  const backup = doNotSub ? TEXT.PRODUCT_CARD_A11Y_DO_NOT_SUB : substitute?.name;
  return [
    (backup || note) && TEXT.PRODUCT_CARD_A11Y_INSTRUCTIONS,
    backup && format(TEXT.PRODUCT_CARD_A11Y_BACKUP, backup),
    note && format(TEXT.PRODUCT_CARD_A11Y_NOTE, note),
  ];
}
