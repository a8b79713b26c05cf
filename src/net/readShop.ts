import type { AddressMap } from '../addresses/CustomerAddress';
import type { getShop } from '../shopping/shopSelectors';
import { store } from '../state/store';
import { getUserId } from '../user/userSelectors';
import { QUERIES } from './QUERIES';
import { queryClient } from './queryClient';

/** Who shops where, as the state and the cached addresses have it now. */
export function readShop(select: typeof getShop) {
  const state = store.getState();
  return select(state, queryClient.getQueryData<AddressMap>([QUERIES.ADDRESSES, getUserId(state)]));
}
