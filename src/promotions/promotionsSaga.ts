/*
 * Connects the actions of promotions, the cart, orders and the app's lifecycle to the workflows
 * that answer them. Two workflows are forked and follow the offers and the cart by themselves; the
 * others start on an action. The helper chosen for each decides what a repeated action does while
 * the former one is still being handled.
 */
import { fork } from 'redux-saga/effects';
import { NavigationService } from '../navigation/NavigationService';
import { QUERIES } from '../net/QUERIES';
import { reloadQueries } from '../net/reloadQueries';
import { followShop } from '../shopping/followShop';
import { getCartShop } from '../shopping/shopSelectors';
import { APP_LIFECYCLE, CART, NEW_ORDER, OPEN_ORDERS, PROMOTIONS } from '../state/actionTypes';
import { takeEvery, takeLatest, takeLeading } from '../state/effects';
import { tellOfCartChanges } from './workflows/cartChangeToasts';
import {
  forgetLastToastAmount,
  showCartQualifiesForPromoToast,
} from './workflows/cartQualifiesToast';
import { keepPromotionsCurrent } from './workflows/keepPromotionsCurrent';
import { fetchPromoProducts, openPromoProductsActionSheet } from './workflows/promoProducts';
import { updateTabIndicatorIfNeeded } from './workflows/tabIndicator';

const { APP_START, APP_RESUME } = APP_LIFECYCLE;

const openPromoOverviewActionSheet = () => NavigationService.push('PromoOverviewActionSheet');

export function* promotionsSaga() {
  yield fork(keepPromotionsCurrent);
  yield fork(tellOfCartChanges);
  // Further presses are ignored while one is being handled.
  yield* takeLeading(PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED, updateTabIndicatorIfNeeded);
  yield* takeEvery(
    [PROMOTIONS.SHOW_CART_QUALIFIES_FOR_PROMO_TOAST, APP_RESUME, CART.CART_SUCCESS],
    showCartQualifiesForPromoToast,
  );
  // The newest request wins, so a slow answer for an earlier one cannot replace its products.
  yield* takeLatest(PROMOTIONS.FETCH_PROMO_PRODUCTS, fetchPromoProducts);
  yield* takeLeading(PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET, openPromoProductsActionSheet);
  yield* takeLeading(PROMOTIONS.OPEN_PROMO_OVERVIEW_ACTION_SHEET, openPromoOverviewActionSheet);
  // Once the amount is forgotten, a credit of the same size can be told again.
  yield* takeEvery(
    [APP_START, APP_RESUME, NEW_ORDER.COMPLETE_ORDER_SUCCESS],
    forgetLastToastAmount,
  );
  // A change of the cart's shop forgets it too.
  yield fork(followShop, getCartShop, forgetLastToastAmount);
  // Home shows the offers that an order has used, or that its end gives back.
  yield* takeEvery(
    [NEW_ORDER.COMPLETE_ORDER_SUCCESS, OPEN_ORDERS.ORDER_CANCEL_SUCCESS],
    () => void reloadQueries([QUERIES.HOME_SHELVES]),
  );
}
