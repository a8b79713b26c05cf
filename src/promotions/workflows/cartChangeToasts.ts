import type { Task } from 'redux-saga';
import { cancel, fork } from 'redux-saga/effects';
import { PROMOTION_TYPES, SCREEN_NAMES } from '../../config/constants';
import { NavigationService } from '../../navigation/NavigationService';
import type { ProductRecord } from '../../products/ProductRecord';
import type { PromotionRecord } from '../../products/PromotionRecord';
import { refetchCartShelves } from '../../shelves/refetchCartShelves';
import { CART, GROCERY_STORE, PROMOTIONS } from '../../state/actionTypes';
import type { ActionOf } from '../../state/AppAction';
import { put, safely, select, take } from '../../state/effects';
import { takeInSession } from '../../state/inSession';
import { getPromotions } from '../promotionsSelectors';
import { showOrderDiscountToast, showPromoProgressToast } from '../promotionsToasts';

const NEARLY_THERE = 0.75;
const ROUTES_WITHOUT_PROGRESS_TOAST = ['ProductNotes', 'PromoProductsScreen'];

const progressOf = (promotion?: PromotionRecord) => promotion?.thresholds?.[0]?.progress ?? 0;

/**
 * Of two toasts for one change of the cart, the one that goes by itself comes first. One watcher starts both steps:
 * two of their own would swap places as soon as one of them has been busy.
 */
export function* tellOfCartChanges(): Generator<unknown, never, Task> {
  let discount: Task | undefined;
  let progress: Task | undefined;
  while (true) {
    const change = yield* take(CART.CART_ADD, CART.CART_REMOVE);
    if (!discount?.isRunning()) discount = yield fork(() => safely(showToastIfNeeded));
    if (progress) yield cancel(progress);
    progress = yield fork(() => safely(dispatchPromoProgressToast, change));
  }
}

/** The promotions now, and once they know of every change of the cart. Nothing when the store is left first. */
function* watchPromotionsChange() {
  const before = yield* select(getPromotions);
  // They are asked for anew whenever the cart has been read.
  let isCartRead = false;
  while (true) {
    const action = yield* takeInSession(
      CART.CART_ADD,
      CART.CART_REMOVE,
      CART.CART_SUCCESS,
      PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS,
      GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS,
    );
    if (action.type === GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS) return undefined;
    if (action.type !== PROMOTIONS.FETCH_AVAILABLE_PROMOTIONS_SUCCESS)
      isCartRead = action.type === CART.CART_SUCCESS;
    else if (isCartRead) return { before, after: action.payload };
  }
}

/** Says once that the discount on the order is near. */
function* showToastIfNeeded() {
  const change = yield* watchPromotionsChange();
  const current = change?.after.find(({ type }) => type === PROMOTION_TYPES.NEXT_ORDER_DISCOUNT);
  if (!change || !current) return;

  const previous = change.before.find(({ promotion_id }) => promotion_id === current.promotion_id);
  const [was, is] = [progressOf(previous), progressOf(current)];
  if (was < NEARLY_THERE && is >= NEARLY_THERE && is < 1)
    yield* put(showOrderDiscountToast(current));
}

/** Says how far the offers are that the added or removed product belongs to. */
function* dispatchPromoProgressToast({ payload }: ActionOf<'CART_ADD' | 'CART_REMOVE'>) {
  const { isCustomProduct, featuredPromotions }: Partial<ProductRecord> = payload.product;
  if (isCustomProduct || !featuredPromotions?.length || isRouteWithoutToast()) return;
  const change = yield* watchPromotionsChange();
  if (!change) return;

  const spendAndGet = change.after.filter(({ type }) => type === PROMOTION_TYPES.SPEND_GET);
  for (const { category_id } of featuredPromotions) {
    const isIt = (one: PromotionRecord) => one.promotion_params?.category_id === category_id;
    const current = spendAndGet.find(isIt);
    if (!current?.thresholds?.length) refetchCartShelves();
    else if (progressOf(change.before.find(isIt)) >= 1 && progressOf(current) >= 1) return;
    // Asked again: the customer may have gone on while the answer was under way.
    else if (!isRouteWithoutToast()) yield* put(showPromoProgressToast(current));
  }
}

function isRouteWithoutToast() {
  const route = NavigationService.getCurrentRouteName() ?? '';
  const params: { promo?: unknown } | undefined = NavigationService.getRouteParams();
  return (
    ROUTES_WITHOUT_PROGRESS_TOAST.includes(route) ||
    (route === SCREEN_NAMES.SHOP && Boolean(params?.promo))
  );
}
