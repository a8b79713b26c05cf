import { AnalyticsService } from '../../analytics/AnalyticsService';
import { MODAL_EVENTS, PREFERRED_SHOPPER_VALUES } from '../../analytics/vocabulary';
import type { PassPackRecord } from '../PassPackRecord';
import type { PpoPacksParams } from '../PpoPacksParams';

export const buildUserTypeViewedForPPOPack = (location?: string) => ({
  display_type: 'action_sheet',
  location,
});

export const buildUserTypeClickedForPPOPack = (
  pack: PassPackRecord | undefined,
  location?: string,
  isFromCheckout = false,
  deliveryFee = 0,
) => ({
  ...buildUserTypeViewedForPPOPack(location),
  plan_id: planId(pack, isFromCheckout),
  plan_id_billing_amount: deliveryFee || pack?.totalCostCents,
});

function planId(pack: PassPackRecord | undefined, isFromCheckout: boolean) {
  if (pack?.isUnlimited) return 'grocery_yearly';
  return isFromCheckout ? 'one_time_ppo' : `ppo_${pack?.quantity}_shop_package`;
}

/** What becomes of the review that the page about favorite shoppers opens. Other reviews are not tracked. */
export function trackShopperOffer(
  what: 'viewed' | 'confirmed' | 'dismissed',
  initialState: PpoPacksParams['initialState'],
  location?: string,
) {
  if (initialState !== 'Unlimited' || location !== 'PreferredShopperMembership') return;
  const { BUY_LARKO_PLENARA, NO, ORDER_RATING_V2, REVIEW_PURCHASE, SOURCE } =
    PREFERRED_SHOPPER_VALUES;
  AnalyticsService.track(
    what === 'viewed' ? MODAL_EVENTS.MODAL_MESSAGE_VIEWED : MODAL_EVENTS.MODAL_BUTTON_CLICKED,
    {
      content: BUY_LARKO_PLENARA,
      message_name: what === 'dismissed' ? NO : REVIEW_PURCHASE,
      source: SOURCE,
      location,
      user_flow: ORDER_RATING_V2,
    },
  );
}
