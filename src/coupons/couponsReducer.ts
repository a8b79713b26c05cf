import { replaceEqualDeep } from '@tanstack/react-query';
import type { Reducer } from 'redux';
import { COUPONS, GROCERY_STORE } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';
import { withLoadingStates } from '../state/withLoadingStates';
import type { NamedCoupon, ServerCoupon, Wallet } from './CouponRecord';
import type { ShelfWithCoupons } from './couponsActions';
import { normalizeCoupon } from './normalizeCoupon';

interface CouponsState {
  /** Of the cart. */
  wallet: Wallet;
  /** The same for the open order that is being edited. */
  orderWallet: Wallet;
  isClipping: boolean;
  /** The ids of the coupons whose clip is on its way. */
  pendingClips: string[];
}
const initial: CouponsState = { wallet: {}, orderWallet: {}, isClipping: false, pendingClips: [] };

const coupons: Reducer<CouponsState, AppAction> = (state = initial, action) => {
  switch (action.type) {
    case COUPONS.CLIP_COUPON_REQUEST:
      return { ...state, pendingClips: [...state.pendingClips, action.payload.coupon_id] };
    case COUPONS.COUPON_CLIP_FAILURE:
      return endClip(state, action.payload);
    case COUPONS.COUPON_CLIP_SUCCESS:
      return change(endClip(state, action.payload), action.payload, (wallet) =>
        merge(wallet, action.payload.clipped_coupons ?? []),
      );
    case COUPONS.COUPONS_PROGRESS_SUCCESS: {
      const { clipped_coupons, unclipped_coupons } = action.payload.savings;
      const listed = [...(clipped_coupons ?? []), ...(unclipped_coupons ?? [])];
      return change(state, action.payload, (wallet) =>
        listed.length ? merge(wallet, listed) : withoutProgress(wallet),
      );
    }
    case COUPONS.COUPON_HAS_ANIMATED: {
      const { coupon_id } = action.payload;
      return change(state, action.payload, (wallet) =>
        merge(wallet, [{ coupon_id, hasAnimated: true }]),
      );
    }
    case COUPONS.ADD_COUPONS_TO_STORE_WITH_CONTEXT:
      return change(state, action.payload, (wallet) => merge(wallet, action.payload.coupons));
    case COUPONS.ADD_SHELVES_COUPONS_TO_STORE:
      return change(state, action.payload, (wallet) => addNew(wallet, action.payload.shelves));
    case GROCERY_STORE.GROCERY_STORE_CHANGE_SUCCESS:
      return initial;
    default:
      return state;
  }
};
export const couponsReducer = withLoadingStates(coupons, [
  {
    key: 'isClipping',
    enable: [COUPONS.CLIP_COUPON_REQUEST],
    disable: [COUPONS.COUPON_CLIP_SUCCESS, COUPONS.COUPON_CLIP_FAILURE],
  },
]);

const endClip = (state: CouponsState, { coupon_id }: { coupon_id: string }) => ({
  ...state,
  pendingClips: state.pendingClips.filter((id) => id !== coupon_id),
});

function change(
  state: CouponsState,
  { isOrderContext }: { isOrderContext?: boolean },
  update: (wallet: Wallet) => Wallet,
) {
  const key = isOrderContext ? 'orderWallet' : 'wallet';
  const wallet = update(state[key]);
  return wallet === state[key] ? state : { ...state, [key]: wallet };
}

/** What an answer leaves out stays as it was. So does a coupon of which it says nothing new: its cards are not drawn again. */
function merge(wallet: Wallet, incoming: NamedCoupon[]) {
  const next = { ...wallet };
  for (const coupon of incoming) {
    const known = next[coupon.coupon_id];
    const merged = normalizeCoupon({ ...known, ...coupon } as ServerCoupon);
    next[coupon.coupon_id] = replaceEqualDeep(known, merged);
  }
  return next;
}

/** Shelves may be older than the wallet: they only add. */
function addNew(wallet: Wallet, shelves: ShelfWithCoupons[]) {
  const next = { ...wallet };
  for (const coupon of shelves.flatMap(({ metadata }) => metadata?.coupons ?? []))
    if (coupon) next[coupon.coupon_id] ??= normalizeCoupon(coupon);
  return Object.keys(next).length > Object.keys(wallet).length ? next : wallet;
}

const withoutProgress = (wallet: Wallet) =>
  merge(
    wallet,
    Object.values(wallet).map(({ coupon_id }) => ({
      coupon_id,
      completion_percent: 0,
      qualified_product_ids_in_order: [],
    })),
  );
