import { createSelector } from 'reselect';
import type { RootState } from '../state/rootReducer';

const getOrder = (state: RootState) => state.newOrder.order;

export const getPricingStage = (state: RootState) => state.newOrder.pricing;
export const getPlacingStage = (state: RootState) => state.newOrder.placing;
/** A request for a price, or the order itself, is on its way. */
export const getNewOrderPlacing = (state: RootState) =>
  getPricingStage(state) === 'running' || getPlacingStage(state) === 'running';

export const getCheckoutStep = (state: RootState) => state.newOrder.checkoutStep;
export const getNewOrderDropOffToggle = (state: RootState) => getOrder(state).door_dropoff;
export const getNewOrderEarlyDelivery = (state: RootState) => getOrder(state).early_delivery;
export const getOrderPromoAttempted = (state: RootState) => state.newOrder.order_promo_attempted;
export const getNewOrderPromotions = (state: RootState) => getOrder(state).promotions;
export const getNewOrderShouldGetFreeShop = (state: RootState) =>
  state.newOrder.should_get_free_shop;
export const getNewOrderShopExpireDate = (state: RootState) => state.newOrder.shop_expire_date;

/** Of the priced order, without the cards that earlier native payments have left. */
export const getAvailableCreditCards = createSelector(
  [(state: RootState) => getOrder(state).availableCreditCards],
  (cards) => (cards ?? []).filter((card) => !card.stripe_tokenization_method),
);

export const getNewOrderSubmitResponse = createSelector(
  [
    getOrder,
    getAvailableCreditCards,
    (state: RootState) => state.newOrder.previousNotes,
    (state: RootState) => state.newOrder.alcoholAccepted,
  ],
  (order, availableCreditCards, previousNotes, alcoholTermsAccepted) => ({
    order: { ...order, availableCreditCards },
    previousNotes,
    alcoholTermsAccepted,
  }),
);
