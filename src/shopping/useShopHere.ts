import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { isEqual } from '../state/isEqual';
import { useContextParams } from './useContextParams';
import { useCurrentContext } from './useCurrentContext';

export type ShopHere = ReturnType<typeof useShopHere>;

/**
 * Who shops where, for a screen that shows what a store has. Under other screens it stays as it was at the customer's
 * last look: an order that is opened above it is no reason to ask for anything again.
 */
export function useShopHere() {
  const isFocused = useIsFocused();
  const { isOrderContext } = useCurrentContext();
  const now = { shop: useContextParams(), isOrderContext };
  const [seen, setSeen] = useState(now);
  if (!isFocused || isEqual(seen, now)) return seen;
  setSeen(now);
  return now;
}
