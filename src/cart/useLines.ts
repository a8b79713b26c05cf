import { useSyncExternalStore } from 'react';
import { createSelector, weakMapMemoize } from 'reselect';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { getOpenOrderLinesArray } from '../orders/ordersSelectors';
import type { ProductRecord } from '../products/ProductRecord';
import { getIsCurrentContextOrder } from '../shopping/contextSelectors';
import { store } from '../state/store';
import { getCart } from './cartCache';
import type { CartProducts } from './CartRecord';

type Lines = readonly ProductRecord[];

/**
 * One value of what the customer is filling: the cart, or the open order while one is edited. The caller is drawn
 * again only when that value changes, so pick a number or a text: every answer of the server makes all lines new
 * objects. This reads nothing from the server; the screen or its cart button does.
 */
export const useLines = <Value>(pick: (lines: Lines) => Value) =>
  useSyncExternalStore(subscribe, () => pick(watched?.lines ?? getLines()));

const getOrderProducts = createSelector([getOpenOrderLinesArray], (lines) =>
  lines.map((line) => line.requested_product),
);
const toList = weakMapMemoize((products: CartProducts) => [...products.values()]);

export function getLines(): Lines {
  const state = store.getState();
  return getIsCurrentContextOrder(state) ? getOrderProducts(state) : toList(getCart().products);
}

// Hundreds of tiles listen. They share one watch, which wakes them only when the lines have changed.
const listeners = new Set<() => void>();
let watched: { lines: Lines; stops: (() => void)[] } | undefined;

function subscribe(listener: () => void) {
  listeners.add(listener);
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
    if (isChange && [QUERIES.CART, QUERIES.ADDRESSES].includes(query.queryKey[0])) look();
  });

function look() {
  const lines = getLines();
  if (!watched || watched.lines === lines) return;
  watched.lines = lines;
  listeners.forEach((listener) => listener());
}
