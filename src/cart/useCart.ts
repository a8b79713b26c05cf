import { hasFailed } from '../net/hasFailed';
import { addToCart, clearCart, removeFromCart, updateProduct } from './cartMutations';
import { readCartAgain } from './cartQuery';
import { defaultState } from './CartRecord';
import { useCartProducts } from './useCartProducts';

const refetch = () => void readCartAgain().catch(NOOP);

/** The whole cart, for a screen: it draws again at every change and every read. Tiles take `useProduct`. */
export function useCart() {
  const query = useCartProducts();
  const { data: cart = defaultState, isFetching, dataUpdatedAt } = query;
  return {
    products: cart.products,
    isFetching,
    isUpdating: isFetching,
    /** The server's cart has been read. Until then, no lines do not mean that it is empty. */
    isLoaded: dataUpdatedAt > 0,
    hasFailed: hasFailed(query),
    refetch,
    containsAlcohol: cart.containsAlcohol,
    isAlcoholOnly: cart.isAlcoholOnly,
    isHealthyChoice: cart.is_healthy_choice_customer,
    /** The subtotal. */
    totalValue: cart.subtotal,
    totalQuantity: cart.totalQuantity,
    addToCart,
    removeFromCart,
    updateProduct,
    clearCart,
  };
}
