import { useCart } from '../../../cart/useCart';
import { useMount } from '../../../components/hooks/useMount';
import { useHasLeftShop } from '../../useHasLeftShop';

/** True when the cart that came to checkout was emptied, or is no longer the one in use. */
export function useIsCartGone() {
  const { products, isLoaded, refetch } = useCart();
  const hasLeftShop = useHasLeftShop();
  // Another tab or device may have ordered it.
  useMount(refetch);
  return (isLoaded && products.size === 0) || hasLeftShop;
}
