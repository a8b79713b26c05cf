/*
 * Reads promotions from the state and finds single offers among them. The finders return the first
 * match in the server's order, and undefined if there is none; a missing or zero category id gives
 * null. Credits are added up from the first threshold of each offer, in dollars: 500 and 250 cents
 * make 7.5.
 */
import { PROMOTION_EFFECT_TYPES, PROMOTION_TYPES } from '../config/constants';
import type { RootState } from '../state/rootReducer';

/**
 * Typed as plain strings so that `includes` accepts the type of any promotion.
 */
const FREE_DELIVERY: string[] = [
  PROMOTION_TYPES.DELIVERY_FEE_NON_MEMBER,
  PROMOTION_TYPES.DELIVERY_FEE_MEMBER,
];

/**
 * Returns the stored array itself, so its identity changes only when the reducer replaces it.
 */
export const getPromotions = (state: RootState) => state.promotions.availablePromotions;
export const getArePromotionsLoading = (state: RootState) => state.promotions.isLoading;
export const getShowTabIndicator = (state: RootState) => state.promotions.showTabIndicator;
export const getPromoProducts = (state: RootState) => state.promotions.products;
export const getPromoProductsAreLoading = (state: RootState) => state.promotions.productsAreLoading;
export const getPromoProductsHaveFailed = (state: RootState) => state.promotions.productsHaveFailed;

export const getFreeDeliveryPromotion = (state: RootState) =>
  getPromotions(state).find(({ type }) => FREE_DELIVERY.includes(type));
export const getGlobalPromo = (state: RootState) =>
  getPromotions(state).find(({ audience }) => audience === 'global');
/**
 * Takes the id first and returns a selector, ready for `useSelector`.
 */
export const getPromoById = (id: number) => (state: RootState) =>
  getPromotions(state).find(({ promotion_id }) => promotion_id === id);
/** The offer as it stands now: whoever was given a copy shows the customer's progress with it. */
export const getPromoByCategoryId = (categoryId?: number | null) => (state: RootState) =>
  categoryId
    ? getPromotions(state).find(
        ({ promotion_params }) => promotion_params?.category_id === categoryId,
      )
    : null;

/** Dollars that the cart has earned for the next order. Discounts on this one do not count. */
export const getCompletionToastQualifyingCredits = (state: RootState) =>
  getPromotions(state)
    .map(({ thresholds }) => thresholds?.[0])
    .filter(
      (goal) =>
        goal &&
        goal.effect_type !== PROMOTION_EFFECT_TYPES.SUBTOTAL_DISCOUNT &&
        Number(goal.progress) >= 1,
    )
    .reduce((sum, goal) => sum + goal!.effect / 100, 0);
