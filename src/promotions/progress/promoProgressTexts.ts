/*
 * Turns the goal that `readGoal` finds in a promotion into titles, subtitles, bar numbers and a
 * spoken label. The effect type and the stage together choose a template, which is then filled
 * with amounts. `readGoal` has already divided the cents by 100, so nothing here converts again.
 * An effect type other than the two known ones leads to empty text, not to an error.
 */
import { PROMOTION_EFFECT_TYPES } from '../../config/constants';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { currencyFormat } from '../../text/currencyFormat';
import { format } from '../../text/format';
import { formatOffer } from '../../text/formatOffer';
import { TEXT } from '../../text/TEXT';
import { readGoal } from './readGoal';

const { SUBTOTAL_DISCOUNT, CREDIT } = PROMOTION_EFFECT_TYPES;

/**
 * The inner keys are the stages that `readGoal` returns and must stay the same as those. `Partial`
 * makes the lookup of an unknown effect type possibly undefined, which the caller has to handle.
 */
const TITLES: Partial<Record<string, { none: string; partial: string; reached: string }>> = {
  [SUBTOTAL_DISCOUNT]: {
    none: TEXT.PROMO_TITLE_NO_PROGRESS_SPEND_SAVE,
    partial: TEXT.PROMO_TITLE_PARTIAL_PROGRESS_SPEND_SAVE,
    reached: TEXT.PROMO_TITLE_FULL_PROGRESS_SPEND_SAVE,
  },
  [CREDIT]: {
    none: TEXT.PROMO_TITLE_NO_PROGRESS_SPEND_GET,
    partial: TEXT.PROMO_TITLE_PARTIAL_PROGRESS_SPEND_GET,
    reached: TEXT.PROMO_TITLE_FULL_PROGRESS_SPEND_GET,
  },
};

/**
 * A missing share becomes NaN, and `|| 0` turns that into "0%". Nothing is capped: 1.2 gives
 * "120%".
 */
export const percentFormat = (share?: number) => `${Math.round(Number(share) * 100) || 0}%`;

/** "Spend $10.00 for a $5 credit". Empty for an effect that we don't know. */
export function promoProgressText(promotion: PromotionRecord) {
  const { stage, target, remaining, effect, effect_type = '' } = readGoal(promotion);
  const title = TITLES[effect_type]?.[stage];
  if (!title) return '';
  // A reached title names only the reward, so it takes one amount where the others take two.
  if (stage === 'reached') return format(title, formatOffer(effect));
  // Before any progress the whole target is named, later only the rest: with 1250 of 2500 cents
  // left, that is $12.50.
  const toSpend = stage === 'none' ? formatOffer(target) : currencyFormat(remaining);
  return format(title, toSpend, formatOffer(effect));
}

/** The title and the numbers of a bar, in dollars. */
export function promoProgressProps(promotion: PromotionRecord) {
  // `progress` is a share while the others are dollars: 1250 cents left of 2500 give a maximum of
  // 25 and a value of 12.5.
  const { target, progress, spent, effect, effect_type } = readGoal(promotion);
  return {
    displayText: promoProgressText(promotion),
    promoMax: target,
    promoProgress: progress,
    promoValue: spent,
    credit: effect,
    effect_type,
  };
}

/** "Spend-get" earns a credit for the next order, "spend-save" lowers this one. */
export function getPromoSubText({
  promotion,
  ...texts
}: {
  promotion: PromotionRecord;
  spendGetPartialSubtitle: string;
  spendGetFullSubtitle: string;
  spendSavePartialSubtitle: string;
  spendSaveFullSubtitle: string;
}) {
  const { progress, effect_type } = readGoal(promotion);
  // An untouched goal shares the partial subtitle, and so does 0.99.
  const isFull = progress >= 1;
  if (effect_type === SUBTOTAL_DISCOUNT)
    return isFull ? texts.spendSaveFullSubtitle : texts.spendSavePartialSubtitle;
  if (effect_type === CREDIT)
    return isFull ? texts.spendGetFullSubtitle : texts.spendGetPartialSubtitle;
  return '';
}

/** What a card says under its title once the goal is reached. */
export const fullSubtitles = (credit: number) => ({
  spendGetFullSubtitle: TEXT.PROMO_SUBTITLE_FULL_PROGRESS_SPEND_GET,
  spendSaveFullSubtitle: format(TEXT.PROMO_SUBTITLE_FULL_PROGRESS_SPEND_SAVE, formatOffer(credit)),
});

/**
 * Each hint starts with a space because it is appended directly to the full stop of the label.
 */
const HINTS = {
  info: ' Open Promotion information',
  products: ' View other products that qualify for this promotion',
};

/** `hint` is where a press leads. */
export function promoProgressAccessibilityLabel(
  promotion: PromotionRecord,
  title: string,
  hint?: keyof typeof HINTS,
) {
  const percent = percentFormat(readGoal(promotion).progress);
  return `Promotion progress ${percent}. ${title}. ${TEXT.SPEND_GET_TEXT_1}.${hint ? HINTS[hint] : ''}`;
}
