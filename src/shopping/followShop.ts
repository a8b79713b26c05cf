import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { readShop } from '../net/readShop';
import { followEvents } from '../state/followEvents';
import { store } from '../state/store';
import type { getShop, StoreParams } from './shopSelectors';

/**
 * Runs a worker whenever the customer comes to another store location: by a choice, with an order that is edited, or
 * because the address was loaded that names it. `select` says whose: the cart's, or that of what is filled now.
 */
export const followShop = (select: typeof getShop, worker: (shop: StoreParams) => unknown) =>
  followEvents<StoreParams>((listener) => {
    let last = readShop(select);
    const look = () => {
      const shop = readShop(select);
      const hasMoved =
        shop.user_id !== last.user_id || shop.store_location_id !== last.store_location_id;
      last = shop;
      if (hasMoved && shop.user_id && shop.store_location_id) listener(shop);
    };
    const stops = [
      store.subscribe(look),
      queryClient.getQueryCache().subscribe(({ query, type }) => {
        if (type === 'updated' && query.queryKey[0] === QUERIES.ADDRESSES) look();
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, worker);
