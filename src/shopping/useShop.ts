import { useSelector } from 'react-redux';
import { useAddressesQuery } from '../addresses/useAddressesQuery';
import { isEqual } from '../state/isEqual';
import type { RootState } from '../state/rootReducer';
import { getCartShop, getShop } from './shopSelectors';

/** Who shops where, for what is drawn: the same as `FetchService` tells whoever asks a server. */
export const useShop = () => useStoreParams(getShop);
export const useCartShop = () => useStoreParams(getCartShop);

function useStoreParams(select: typeof getShop) {
  const { data: addresses } = useAddressesQuery();
  return useSelector((state: RootState) => select(state, addresses), isEqual);
}
