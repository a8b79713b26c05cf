import { type RouteProp, useRoute } from '@react-navigation/native';
import { PROMOTION_EFFECT_TYPES } from '../../config/constants';
import type { Routes } from '../../navigation/routes';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { format } from '../../text/format';
import { formatOffer } from '../../text/formatOffer';
import { TEXT } from '../../text/TEXT';
import { InfoActionSheetOrModal } from './InfoActionSheetOrModal';

const { SUBTOTAL_DISCOUNT, CREDIT } = PROMOTION_EFFECT_TYPES;

const DETAILS: Partial<Record<string, { open: string; reached: string }>> = {
  [SUBTOTAL_DISCOUNT]: {
    open: TEXT.PROMO_DETAILS_VIEW_INCOMPLETE_DETAILS_TEXT_SPEND_SAVE,
    reached: TEXT.PROMO_DETAILS_VIEW_COMPLETE_DETAILS_TEXT_SPEND_SAVE,
  },
  [CREDIT]: {
    open: TEXT.PROMO_DETAILS_VIEW_INCOMPLETE_DETAILS_TEXT_SPEND_GET,
    reached: TEXT.PROMO_DETAILS_VIEW_COMPLETE_DETAILS_TEXT_SPEND_GET,
  },
};
const EXPIRY = {
  open: TEXT.PROMO_DETAILS_VIEW_INCOMPLETE_DETAILS_TEXT_EXPIRATION,
  reached: TEXT.PROMO_DETAILS_VIEW_COMPLETE_DETAILS_TEXT_EXPIRATION,
};

export function PromotionDetailsActionSheet() {
  const { params } = useRoute<RouteProp<Routes, 'PromotionDetailsActionSheet'>>();
  return <InfoActionSheetOrModal {...describe(params?.promotion ?? {})} />;
}

function describe({ display_name, thresholds, valid_through }: Partial<PromotionRecord>) {
  const { effect_type = '', effect = 0, progress = 1 } = thresholds?.[0] ?? {};
  const stage = progress < 1 ? 'open' : 'reached';
  const amount = formatOffer(effect / 100);
  const details = format(DETAILS[effect_type]?.[stage] ?? '', amount);
  const end = new Date(valid_through ?? NaN);
  const expiry = Number.isNaN(end.getTime())
    ? ''
    : format(EXPIRY[stage], end.toLocaleDateString('en-US', { timeZone: 'UTC' }));
  return {
    smallTitle: effect_type === CREDIT ? display_name : undefined,
    largeTitle:
      effect_type === SUBTOTAL_DISCOUNT
        ? format(TEXT.PROMO_DETAILS_VIEW_LARGE_TITLE_SPEND_SAVE, amount)
        : TEXT.PROMO_DETAILS_VIEW_LARGE_TITLE_SPEND_GET,
    bodyText: details + expiry + TEXT.PROMO_SINGLE_USE_TEXT,
  };
}
