import { fork } from 'redux-saga/effects';
import { NavigationService } from '../navigation/NavigationService';
import { followShop } from '../shopping/followShop';
import { getCartShop } from '../shopping/shopSelectors';
import { APP_LIFECYCLE, CART, NEW_ORDER, PROMOTIONS } from '../state/actionTypes';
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
  yield* takeLeading(PROMOTIONS.UPDATE_TAB_INDICATOR_IF_NEEDED, updateTabIndicatorIfNeeded);
  yield* takeEvery(
    [PROMOTIONS.SHOW_CART_QUALIFIES_FOR_PROMO_TOAST, APP_RESUME, CART.CART_SUCCESS],
    showCartQualifiesForPromoToast,
  );
  yield* takeLatest(PROMOTIONS.FETCH_PROMO_PRODUCTS, fetchPromoProducts);
  yield* takeLeading(PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET, openPromoProductsActionSheet);
  yield* takeLeading(PROMOTIONS.OPEN_PROMO_OVERVIEW_ACTION_SHEET, openPromoOverviewActionSheet);
  yield* takeEvery(
    [APP_START, APP_RESUME, NEW_ORDER.COMPLETE_ORDER_SUCCESS],
    forgetLastToastAmount,
  );
  yield fork(followShop, getCartShop, forgetLastToastAmount);
}
