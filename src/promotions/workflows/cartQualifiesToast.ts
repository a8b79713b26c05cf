import { call, delay, race, take } from 'redux-saga/effects';
import { hideToast } from '../../components/toast/toastActions';
import { getToastState } from '../../components/toast/toastSelectors';
import { SCREEN_NAMES } from '../../config/constants';
import { getCurrentRouteName } from '../../navigation/NavigationService';
import { GROCERY_STORE, PROMOTIONS } from '../../state/actionTypes';
import type { AppAction } from '../../state/AppAction';
import { put, select } from '../../state/effects';
import { inSession } from '../../state/inSession';
import {
  getArePromotionsLoading,
  getCompletionToastQualifyingCredits,
} from '../promotionsSelectors';
import { hideCartQualifiesToast, showCartQualifiesToast } from '../promotionsToasts';

const WAIT_MS = 1500;
const INTERRUPTIONS = [
  PROMOTIONS.OPEN_PROMO_PRODUCTS_ACTION_SHEET,
  PROMOTIONS.OPEN_PROMO_OVERVIEW_ACTION_SHEET,
  GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS,
];

let lastToastAmount: number | undefined;
export function forgetLastToastAmount() {
  lastToastAmount = undefined;
}

const isOnCart = () => getCurrentRouteName() === SCREEN_NAMES.SHOPPING_CART;

/** Tells whoever stays on the cart what credit it earns, once for each amount. */
export function* showCartQualifiesForPromoToast({ type }: AppAction) {
  // The cart asks while it comes in, before it counts as the current route.
  const isArrival = type === PROMOTIONS.SHOW_CART_QUALIFIES_FOR_PROMO_TOAST;
  if (!isArrival && !isOnCart()) return;
  const { isInterrupted } = yield* inSession<{ isInterrupted?: AppAction }>(
    race({ hasWaited: call(untilKnown), isInterrupted: take(INTERRUPTIONS) }),
  );
  if (isInterrupted || !isOnCart()) return;

  const credits = yield* select(getCompletionToastQualifyingCredits);
  if (credits <= 0) return yield* takeToastBack();
  if (credits === lastToastAmount) return;
  lastToastAmount = credits;
  // Who hurries to the cart brings the toast of their last product along, and that never goes by itself.
  if (isArrival && (yield* select(getToastState)).type === 'PROMO_PROGRESS')
    yield* put(hideToast());
  yield* put(showCartQualifiesToast(credits));
}

/** The promotions follow a cart that was just read. */
function* untilKnown() {
  yield delay(WAIT_MS);
  if (yield* select(getArePromotionsLoading))
    yield take(PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS);
}

/** It may have waited behind another toast for longer than the cart qualified. */
function* takeToastBack() {
  const shown = yield* select(getToastState);
  const toast = [shown, ...shown.toastQueue].find(
    ({ type, visible }) => visible && type === 'CART_QUALIFIES_FOR_PROMOTION',
  );
  if (!toast) return;
  if (toast !== shown) forgetLastToastAmount(); // nobody was told
  yield* put(hideCartQualifiesToast());
}
