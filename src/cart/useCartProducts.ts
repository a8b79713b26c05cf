import { useQuery } from '@tanstack/react-query';
import { useCartShop } from '../shopping/useShop';
import { cartQuery } from './cartQuery';
import { defaultState } from './CartRecord';

/** The query of the cart in use. Whoever holds it has the cart read, and kept fresh. */
export const useCartProducts = () =>
  useQuery({ ...cartQuery(useCartShop()), placeholderData: defaultState });
