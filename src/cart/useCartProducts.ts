import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { useGroceryStore } from '../stores/useGroceryStore';
import { getUserId } from '../user/userSelectors';
import { cartKey } from './cartCache';
import { cartQuery } from './cartQuery';
import { defaultState } from './CartRecord';

/** The query of the cart in use. Whoever holds it has the cart read, and kept fresh. */
export function useCartProducts() {
  const store_location_id = useGroceryStore().store.store_location_id ?? undefined;
  const user_id = useSelector(getUserId);
  return useQuery({
    ...cartQuery(cartKey({ store_location_id, user_id })),
    placeholderData: defaultState,
  });
}
