import { useSyncExternalStore } from 'react';
import { queryClient } from '../net/queryClient';
import { cartKey } from './cartCache';
import { isChanging } from './changes/bursts';

/** A change of the cart is under way: its lines show it already, its subtotal is still the old one. */
export const useIsChanging = () => useSyncExternalStore(subscribe, () => isChanging(cartKey()));

// Each change writes the cart when it begins and when it ends. Other events may come while something is drawn.
const subscribe = (listener: () => void) =>
  queryClient.getQueryCache().subscribe(({ type }) => type === 'updated' && listener());
