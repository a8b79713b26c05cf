import { NativeConfig } from '../../config/NativeConfig';
import type { ProductPromotion } from '../ProductRecord';

/** Of this brand's promotions the one that began first; of two that began together, the later in the list. */
export function choosePromotion(promotions: ProductPromotion[]) {
  let choice: ProductPromotion | undefined;
  for (const promotion of promotions) {
    if (promotion.white_label_key !== NativeConfig.whiteLabelInfo.whiteLabelName) continue;
    if (!choice || startOf(promotion) <= startOf(choice)) choice = promotion;
  }
  return choice;
}

const startOf = ({ start_date }: ProductPromotion) => Date.parse(start_date);
