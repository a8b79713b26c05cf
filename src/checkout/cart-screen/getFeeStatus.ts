import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';

/** Dollars. The texts that say "over $35" must change with it. */
export const FREE_DELIVERY_FROM = 35;
const STORES_WITHOUT_STATUS = [12, 128, 85];

interface FeeFacts {
  subtotal: number;
  store: { store_id?: number | null; deliveryFeeMessage?: string | null };
  isPickUp: boolean;
  /** Only members, and those who count as such, lose the fee by spending more. */
  isMember: boolean;
  showsPromotion: boolean;
}

/** What the block above the cart's lines says of the fee. */
export function getFeeStatus({ subtotal, store, isPickUp, isMember, showsPromotion }: FeeFacts) {
  const deliveryType = (isPickUp ? TEXT.PICKUP : TEXT.DELIVERY).toLowerCase();
  const hasStatus = isMember && !STORES_WITHOUT_STATUS.includes(store.store_id ?? 0);
  return {
    deliveryType,
    statusDescription: hasStatus
      ? store.deliveryFeeMessage || describeGap(subtotal, deliveryType)
      : '',
    hideStatus: showsPromotion,
    displayProgressAndFee: hasStatus && !store.deliveryFeeMessage && !showsPromotion,
  };
}

function describeGap(subtotal: number, deliveryType: string) {
  const cents = Math.round((FREE_DELIVERY_FROM - subtotal) * 100);
  if (cents <= 0) return format(TEXT.SHOPPING_CART_FREE_DELIVERY, deliveryType);
  return format(TEXT.SHOPPING_CART_FEE, (cents / 100).toFixed(2).replace('.00', ''), deliveryType);
}
