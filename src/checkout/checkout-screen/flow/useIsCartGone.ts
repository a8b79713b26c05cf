import { useEffect, useState } from 'react';
import { readCartAgain } from '../../../cart/cartQuery';
import { useCart } from '../../../cart/useCart';
import { appState } from '../../../platform/appState';
import { useGroceryStore } from '../../../stores/useGroceryStore';

/** True when the cart that came to checkout was emptied, or the customer shops at another store by now. */
export function useIsCartGone() {
  const { products, isLoaded } = useCart();
  const location = useGroceryStore().store.store_location_id;
  const [firstLocation] = useState(location);
  // Another tab or device may have ordered it, or this very page before a reload.
  useEffect(() => {
    void readCartAgain();
    return appState.onChange((state) => {
      if (state === 'active') void readCartAgain();
    });
  }, []);
  return (isLoaded && products.size === 0) || location !== firstLocation;
}
