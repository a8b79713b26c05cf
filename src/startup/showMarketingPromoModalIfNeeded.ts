import { PROMOTION_TYPES } from '../config/constants';
import { pushAndWait } from '../navigation/NavigationService';
import type { PromotionRecord } from '../products/PromotionRecord';
import { marketingPromotionsStorage } from '../promotions/marketingPromotionsStorage';
import { getPromotions } from '../promotions/promotionsSelectors';
import { store } from '../state/store';

const MODALS: Record<string, 'OrderDiscountModal' | 'FreeDeliveryModal' | undefined> = {
  [PROMOTION_TYPES.NEXT_ORDER_DISCOUNT]: 'OrderDiscountModal',
  [PROMOTION_TYPES.DELIVERY_FEE_MEMBER]: 'FreeDeliveryModal',
  [PROMOTION_TYPES.DELIVERY_FEE_NON_MEMBER]: 'FreeDeliveryModal',
};
const NO_END = 8.64e15; // the latest date there is
const endOf = ({ valid_through }: PromotionRecord) =>
  valid_through ? Date.parse(valid_through) : NO_END;

/** Shows an offer made to this customer, once: the one that ends first. Ends when it is closed. */
export async function showMarketingPromoModalIfNeeded() {
  const viewed = await marketingPromotionsStorage.getViewedModalPromotionIds();
  const [promotion] = getPromotions(store.getState())
    .filter(({ audience, type }) => audience !== 'global' && MODALS[type])
    .filter(({ promotion_id }) => !viewed.includes(promotion_id))
    .sort((one, other) => endOf(one) - endOf(other));
  if (!promotion) return;

  await marketingPromotionsStorage.addViewedModalPromotionId(promotion.promotion_id);
  await pushAndWait(MODALS[promotion.type]!, { promotion });
}
