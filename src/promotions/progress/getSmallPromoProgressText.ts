import { PROMOTION_EFFECT_TYPES } from '../../config/constants';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { formatOffer } from '../../text/formatOffer';
import { TEXT } from '../../text/TEXT';
import { readGoal } from './readGoal';

const TITLES: Partial<Record<string, Record<'none' | 'prefix' | 'suffix' | 'reached', string>>> = {
  [PROMOTION_EFFECT_TYPES.SUBTOTAL_DISCOUNT]: {
    none: TEXT.SMALL_PROMO_TITLE_NO_PROGRESS_SPEND_SAVE,
    prefix: TEXT.SMALL_PROMO_TITLE_PARTIAL_PROGRESS_SPEND_SAVE_PREFIX,
    suffix: TEXT.SMALL_PROMO_TITLE_PARTIAL_PROGRESS_SPEND_SAVE_SUFFIX,
    reached: TEXT.SMALL_PROMO_TITLE_FULL_PROGRESS_SPEND_SAVE,
  },
  [PROMOTION_EFFECT_TYPES.CREDIT]: {
    none: TEXT.SMALL_PROMO_TITLE_NO_PROGRESS_SPEND_GET,
    prefix: TEXT.SMALL_PROMO_TITLE_PARTIAL_PROGRESS_SPEND_GET_PREFIX,
    suffix: TEXT.SMALL_PROMO_TITLE_PARTIAL_PROGRESS_SPEND_GET_SUFFIX,
    reached: TEXT.SMALL_PROMO_TITLE_FULL_PROGRESS_SPEND_GET,
  },
};

/** The text of the small card, cut around the amount that is still to spend. Empty for an effect that we don't know. */
export function getSmallPromoProgressParts(
  promotion: PromotionRecord,
): [start?: string, amount?: string, end?: string] {
  const { stage, target, remaining, effect, effect_type = '' } = readGoal(promotion);
  const titles = TITLES[effect_type];
  if (!titles) return [];
  if (stage === 'none') return [format(titles.none, formatOffer(target), formatOffer(effect))];
  if (stage === 'reached') return [format(titles.reached, formatOffer(effect))];
  return [titles.prefix, currencyFormat(remaining), format(titles.suffix, formatOffer(effect))];
}

export const getSmallPromoProgressText = (promotion: PromotionRecord) =>
  getSmallPromoProgressParts(promotion).join('');
