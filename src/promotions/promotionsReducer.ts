/*
 * Keeps the offers of one store location, the dot of the deals tab and the products of the offer
 * being looked at. Offers and products load independently, each with its own flags. A request for
 * offers also decides whether the old ones survive, while a request for products always starts
 * from an empty list.
 */
import type { Reducer } from 'redux';
import type { ProductRecord } from '../products/ProductRecord';
import type { PromotionRecord } from '../products/PromotionRecord';
import { PROMOTIONS } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';

interface PromotionsState {
  /** At the location in use, in the server's order. */
  availablePromotions: PromotionRecord[];
  /**
   * Undefined until the first request.
   */
  store_location_id?: number;
  /** Until there is an answer, however many tries it takes. */
  isLoading: boolean;
  /** Some were not seen yet: the deals tab has a dot. */
  showTabIndicator: boolean;
  /** Of the offer that was opened last. */
  products: ProductRecord[];
  productsAreLoading: boolean;
  productsHaveFailed: boolean;
}
const initial: PromotionsState = {
  availablePromotions: [],
  isLoading: true,
  showTabIndicator: false,
  products: [],
  productsAreLoading: false,
  productsHaveFailed: false,
};

export const promotionsReducer: Reducer<PromotionsState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_REQUEST: {
      const { store_location_id } = action.payload;
      const isSame = store_location_id === state.store_location_id;
      // A refresh at the same location keeps the offers and the dot in place while it runs.
      // Another location must not show those of the former one.
      const start = isSame ? state : { ...state, availablePromotions: [], showTabIndicator: false };
      return { ...start, store_location_id, isLoading: true };
    }
    case PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS:
      return { ...state, availablePromotions: action.payload, isLoading: false };
    case PROMOTIONS.UPDATE_TAB_INDICATOR:
      return { ...state, showTabIndicator: action.payload };
    // Emptying the list here keeps the products of the former offer from appearing under the new
    // one.
    case PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET:
    case PROMOTIONS.FETCH_PROMO_PRODUCTS:
      return { ...state, products: [], productsAreLoading: true, productsHaveFailed: false };
    case PROMOTIONS.FETCH_PROMO_PRODUCTS_SUCCESS:
      return { ...state, products: action.payload.products, productsAreLoading: false };
    case PROMOTIONS.FETCH_PROMO_PRODUCTS_FAILURE:
      // The list is already empty since the request, so a failure leaves no products behind.
      return { ...state, productsAreLoading: false, productsHaveFailed: true };
    default:
      return state;
  }
};
