import { NavigationContext } from '@react-navigation/native';
import { type ContextType, use, useSyncExternalStore } from 'react';
import { createSelector, weakMapMemoize } from 'reselect';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { getOpenOrderLinesArray } from '../orders/ordersSelectors';
import type { ProductRecord } from '../products/ProductRecord';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { store } from '../state/store';
import { getCart } from './cartCache';
import type { CartProducts } from './CartRecord';

type Screen = ContextType<typeof NavigationContext>;
type Lines = readonly ProductRecord[];
/** What is drawn for the press must have been painted by then. */
const COVERED_MS = 100;

/**
 * One value of what the customer is filling: the cart, or the open order while one is edited. The caller is drawn
 * again only when that value changes, so pick a number or a text: any answer of the server may make the lines new
 * objects. This reads nothing from the server; the screen or its cart button does.
 */
export function useLines<Value>(pick: (lines: Lines) => Value) {
  const screen = use(NavigationContext);
  return useSyncExternalStore(
    (listener) => subscribe(listener, screen),
    () => pick(watched?.lines ?? getLines()),
  );
}

const getOrderProducts = createSelector([getOpenOrderLinesArray], (lines) =>
  lines.map((line) => line.requested_product),
);
const toList = weakMapMemoize((products: CartProducts) => [...products.values()]);

export function getLines(): Lines {
  const state = store.getState();
  return getIsCurrentContextOrder(state) ? getOrderProducts(state) : toList(getCart().products);
}

// Hundreds of tiles listen. They share one watch, which wakes them only when the lines have changed.
const listeners = new Map<() => void, Screen>();
let watched: { lines: Lines; stops: (() => void)[] } | undefined;

function subscribe(listener: () => void, screen: Screen) {
  listeners.set(listener, screen);
  watched ??= { lines: getLines(), stops: [store.subscribe(look), watchCache()] };
  return () => {
    listeners.delete(listener);
    if (listeners.size) return;
    watched?.stops.forEach((stop) => stop());
    watched = undefined;
  };
}

/** The addresses count too: they say at which location a customer picks up, and so which cart is in use. */
const watchCache = () =>
  queryClient.getQueryCache().subscribe(({ type, query }) => {
    const isChange = type === 'updated' || type === 'removed';
    const [name] = query.queryKey;
    if (isChange && [QUERIES.CART, QUERIES.ADDRESSES].includes(name)) look(name === QUERIES.CART);
  });

/**
 * The screen in front answers a press first; the same product on covered ones follows. When the customer goes from an
 * order to the cart, all hear of it at once: a covered screen is about to show.
 */
function look(isInCart = false) {
  const lines = getLines();
  if (!watched || watched.lines === lines) return;
  watched.lines = lines;
  const covered: (() => void)[] = [];
  listeners.forEach((screen, listener) => {
    if (isInCart && screen?.isFocused() === false) covered.push(listener);
    else listener();
  });
  if (covered.length) setTimeout(() => covered.forEach((listener) => listener()), COVERED_MS);
}
