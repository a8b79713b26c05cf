import { linksUnderWay } from '../links/linksUnderWay';
import { getArePromotionsLoading } from '../promotions/promotionsSelectors';
import { waitForActions, waitForFirstAction } from '../state/actionListeners';
import { FETCH_ORDERS, PROMOTIONS } from '../state/actionTypes';
import { store } from '../state/store';
import { getSession } from '../user/authenticationSelectors';
import { isTabInFront } from './isTabInFront';
import { showMarketingPromoModalIfNeeded } from './showMarketingPromoModalIfNeeded';
import { showRegistrationActionSheetIfNeeded } from './showRegistrationActionSheetIfNeeded';
import { showSoftPromptIfNeeded } from './showSoftPromptIfNeeded';
import { showStoreDiscoveryModalIfNeeded } from './showStoreDiscoveryModalIfNeeded';
import { showTipOrRatingIfNeeded } from './showTipOrRatingIfNeeded';

/** In the order in which they come. Each ends when what it showed is closed, with true when nothing may follow. */
const PROMPTS = {
  showTipOrRatingIfNeeded,
  showSoftPromptIfNeeded,
  showMarketingPromoModalIfNeeded,
  showStoreDiscoveryModalIfNeeded,
  showRegistrationActionSheetIfNeeded,
};

/** What the signed-in app asks and tells when it opens, one after the other. A sign-out ends it, and so does a customer who has begun something. */
async function showModalsAndActionSheets() {
  const began = getSession(store.getState());
  await waitForActions(FETCH_ORDERS.FETCH_ORDERS_SUCCESS, FETCH_ORDERS.FETCH_LAST_ORDER_SUCCESS);
  // Offers are asked for as soon as the store is known, and may have come before all this.
  if (getArePromotionsLoading(store.getState()))
    await waitForFirstAction(PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS);
  for (const showIfNeeded of Object.values(PROMPTS)) {
    if (getSession(store.getState()) !== began || !isTabInFront() || linksUnderWay.size) return;
    const isLast = await showIfNeeded();
    if (isLast) return; // somebody who rates an order wants no offers
  }
}

export const StartUpService = { showModalsAndActionSheets, ...PROMPTS };
