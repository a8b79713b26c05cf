import { replaceEqualDeep } from '@tanstack/react-query';
import type { Reducer } from 'redux';
import { OTHER_SHELF_TYPES } from '../config/constants';
import { COUPONS, OPEN_ORDERS } from '../state/actionTypes';
import type { AppAction } from '../state/AppAction';
import { type Basket, isOrder } from './Basket';
import type { NamedCoupon, ServerCoupon, Wallet } from './CouponRecord';
import type { ShelfWithCoupons } from './couponsActions';
import { normalizeCoupon } from './normalizeCoupon';

interface Wallets {
  /** One for each basket: the coupons that are known there, and how far it is with them. */
  wallets: Partial<Record<Basket, Wallet>>;
  /** The cart in use. */
  cart: Basket;
  /** The order that was opened last. */
  order: Basket;
  /** The ids of the coupons whose clip is on its way. */
  pendingClips: string[];
}
interface CouponsState extends Wallets {
  /** Of `cart`. */
  wallet: Wallet;
  /** Of `order`. */
  orderWallet: Wallet;
}
const EMPTY: Wallet = {};
const initial: CouponsState = {
  wallets: {},
  cart: 'cart 0',
  order: 'order 0',
  pendingClips: [],
  wallet: EMPTY,
  orderWallet: EMPTY,
};

export const couponsReducer: Reducer<CouponsState, AppAction> = (state = initial, action) => {
  const next = reduce(state, action);
  if (next === state) return state;
  const { wallets, cart, order } = next;
  return { ...next, wallet: wallets[cart] ?? EMPTY, orderWallet: wallets[order] ?? EMPTY };
};

function reduce(state: Wallets, action: AppAction): Wallets {
  switch (action.type) {
    case COUPONS.CLIP_COUPON_REQUEST:
      return { ...state, pendingClips: [...state.pendingClips, action.payload.coupon_id] };
    case COUPONS.COUPON_CLIP_FAILURE:
      return endClip(state, action.payload);
    case COUPONS.COUPON_CLIP_SUCCESS: {
      const { basket, clipped_coupons } = action.payload;
      const next = addList(endClip(state, action.payload), basket, clipped_coupons);
      // A clip is the customer's, whatever they fill.
      return (Object.keys(next.wallets) as Basket[]).reduce(
        (others, other) =>
          fill(others, other, (wallet) =>
            clipped_coupons.filter(({ coupon_id }) => wallet[coupon_id]).map(toClip),
          ),
        next,
      );
    }
    case COUPONS.COUPONS_PROGRESS_REQUEST: {
      const { basket } = action.payload;
      return isOrder(basket) ? state : { ...state, cart: basket };
    }
    case COUPONS.COUPONS_PROGRESS_SUCCESS: {
      const { basket, savings } = action.payload;
      const listed = [...(savings.clipped_coupons ?? []), ...(savings.unclipped_coupons ?? [])];
      const ids = new Set(listed.map(({ coupon_id }) => coupon_id));
      // The others have expired, or lost their last product.
      return fill(state, basket, (wallet) => [
        ...Object.values(wallet)
          .filter(({ coupon_id }) => !ids.has(coupon_id))
          .map(withoutProgress),
        ...listed,
      ]);
    }
    case COUPONS.COUPON_HAS_ANIMATED: {
      const { basket, coupon_id } = action.payload;
      return fill(state, basket, (wallet) =>
        wallet[coupon_id] ? [{ coupon_id, hasAnimated: true }] : [],
      );
    }
    case COUPONS.ADD_COUPONS_TO_STORE_WITH_CONTEXT:
      return addList(state, action.payload.basket, action.payload.coupons, true);
    case COUPONS.ADD_SHELVES_COUPONS_TO_STORE:
      return addList(state, action.payload.basket, action.payload.shelves.flatMap(couponsOf));
    case OPEN_ORDERS.SET_OPEN_ORDER:
      return { ...state, order: `order ${action.payload.orderId}` };
    default:
      return state;
  }
}

const endClip = (state: Wallets, { coupon_id }: { coupon_id: string }) => ({
  ...state,
  pendingClips: state.pendingClips.filter((id) => id !== coupon_id),
});

/**
 * A list may be older than the wallet: of a coupon that is known it adds the clip alone, unless it `isFresh`. The
 * progress that it names is that of the cart.
 */
const addList = (
  state: Wallets,
  basket: Basket = state.cart,
  coupons: ServerCoupon[],
  isFresh = false,
) =>
  fill(state, basket, (wallet) =>
    coupons.map((coupon) => {
      const known = wallet[coupon.coupon_id];
      if (known) return isFresh ? { ...coupon, ...toProgress(known) } : toClip(coupon);
      return isOrder(basket) ? withoutProgress(coupon) : coupon;
    }),
  );

function fill(state: Wallets, basket: Basket, choose: (wallet: Wallet) => NamedCoupon[]): Wallets {
  const wallet = state.wallets[basket] ?? EMPTY;
  const filled = merge(wallet, choose(wallet));
  return filled === wallet ? state : { ...state, wallets: { ...state.wallets, [basket]: filled } };
}

/** What an answer leaves out stays as it was. So does a coupon of which it says nothing new: its cards are not drawn again. */
function merge(wallet: Wallet, incoming: NamedCoupon[]) {
  const next = { ...wallet };
  for (const coupon of incoming) {
    const known = next[coupon.coupon_id];
    // Whoever does not know of a clip was asked before it: there is no way back from one.
    const clipped_at = coupon.clipped_at ?? known?.clipped_at;
    next[coupon.coupon_id] = normalizeCoupon({ ...known, ...coupon, clipped_at } as ServerCoupon);
  }
  return replaceEqualDeep(wallet, next);
}

const toClip = ({ coupon_id, clipped_at }: ServerCoupon) => ({ coupon_id, clipped_at });
const toProgress = ({ completion_percent, qualified_product_ids_in_order }: ServerCoupon) => ({
  completion_percent,
  qualified_product_ids_in_order,
});
const withoutProgress = <Coupon extends ServerCoupon>(coupon: Coupon) => ({
  ...coupon,
  completion_percent: 0,
  qualified_product_ids_in_order: [],
});

/** Those of a shelf's products, and those that it shows itself. */
function couponsOf({ type, items, metadata }: ShelfWithCoupons) {
  const shown = type === OTHER_SHELF_TYPES.COUPONS ? (items as ServerCoupon[] | undefined) : [];
  return [...(metadata?.coupons ?? []), ...(shown ?? [])].filter((coupon) => coupon !== null);
}
