/*
 * Defines the actions that carry promotions between screens, sagas and the reducer, with creators
 * for those that ask for something. The results of a fetch, and the value of the tab indicator,
 * are in the union but have no creator here. A request for products or for a sheet passes the
 * whole promotion along, not its id.
 */
import type { ProductRecord } from '../products/ProductRecord';
import type { PromotionRecord } from '../products/PromotionRecord';
import { PROMOTIONS } from '../state/actionTypes';

/**
 * The literal `type` lets a switch narrow each action to its own fields. Those differ: the
 * promotion is under `promo` when products are fetched, but under `payload.promo` when the sheet
 * is opened.
 */
export type PromotionsAction =
  | {
      type: typeof PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_REQUEST;
      /**
       * The reducer compares this with the location it holds to decide whether the offers may
       * stay.
       */
      payload: { store_location_id: number };
    }
  | { type: typeof PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS; payload: PromotionRecord[] }
  | { type: typeof PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_FAILURE; payload: unknown }
  | { type: typeof PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED }
  | { type: typeof PROMOTIONS.UPDATE_TAB_INDICATOR; payload: boolean }
  | { type: typeof PROMOTIONS.FETCH_PROMO_PRODUCTS; promo: PromotionRecord }
  | {
      type: typeof PROMOTIONS.FETCH_PROMO_PRODUCTS_SUCCESS;
      payload: { products: ProductRecord[] };
    }
  | { type: typeof PROMOTIONS.FETCH_PROMO_PRODUCTS_FAILURE; error: unknown }
  | {
      type: typeof PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET;
      payload: { promo: PromotionRecord; location?: string };
    }
  | {
      type:
        | typeof PROMOTIONS.OPEN_PROMO_OVERVIEW_ACTION_SHEET
        | typeof PROMOTIONS.SHOW_CART_QUALIFIES_FOR_PROMO_TOAST;
    }
  | { type: typeof PROMOTIONS.FETCH_PROMO_PROGRESS; payload: unknown };

/** The customer looks at the deals: what is new there is seen. */
export const updateTabIndicatorIfNeeded = (): PromotionsAction => ({
  type: PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED,
});
/**
 * Loads the products without opening a sheet. The reducer empties the list at once.
 */
export const fetchPromoProducts = (promo: PromotionRecord): PromotionsAction => ({
  type: PROMOTIONS.FETCH_PROMO_PRODUCTS,
  promo,
});
export const openPromoProductsActionSheet = (
  promo: PromotionRecord,
  location?: string,
): PromotionsAction => ({
  type: PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET,
  payload: { promo, location },
});
/** Nobody calls it yet. */
export const openPromoOverviewActionSheet = (): PromotionsAction => ({
  type: PROMOTIONS.OPEN_PROMO_OVERVIEW_ACTION_SHEET,
});
export const fetchPromoProgress = (payload?: unknown): PromotionsAction => ({
  type: PROMOTIONS.FETCH_PROMO_PROGRESS,
  payload,
});
/** The customer looks at the cart: what it has earned is worth a toast. */
export const showCartQualifiesForPromoToast = (): PromotionsAction => ({
  type: PROMOTIONS.SHOW_CART_QUALIFIES_FOR_PROMO_TOAST,
});
