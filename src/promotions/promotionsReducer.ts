import type { Reducer } from 'redux';
import type { ProductRecord } from '../products/ProductRecord';
import type { PromotionRecord } from '../products/PromotionRecord';
import { GROCERY_STORE, PROMOTIONS } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';

interface PromotionsState {
  /** At the customer's store, in the server's order. */
  availablePromotions: PromotionRecord[];
  /** Some were not seen yet: the deals tab has a dot. */
  showTabIndicator: boolean;
  /** Of the offer that was opened last. */
  products: ProductRecord[];
  productsAreLoading: boolean;
  productsHaveFailed: boolean;
}
const initial: PromotionsState = {
  availablePromotions: [],
  showTabIndicator: false,
  products: [],
  productsAreLoading: false,
  productsHaveFailed: false,
};

export const promotionsReducer: Reducer<PromotionsState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS:
      return { ...state, availablePromotions: action.payload };
    case GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS:
      return { ...state, availablePromotions: [] };
    case PROMOTIONS.UPDATE_TAB_INDICATOR:
      return { ...state, showTabIndicator: action.payload };
    case PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET:
    case PROMOTIONS.FETCH_PROMO_PRODUCTS:
      return { ...state, products: [], productsAreLoading: true, productsHaveFailed: false };
    case PROMOTIONS.FETCH_PROMO_PRODUCTS_SUCCESS:
      return { ...state, products: action.payload.products, productsAreLoading: false };
    case PROMOTIONS.FETCH_PROMO_PRODUCTS_FAILURE:
      return { ...state, productsAreLoading: false, productsHaveFailed: true };
    default:
      return state;
  }
};
