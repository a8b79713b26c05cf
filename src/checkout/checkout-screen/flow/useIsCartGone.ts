import { useEffect, useState } from 'react';
import { useCart } from '../../../cart/useCart';
import { appState } from '../../../platform/appState';
import { useGroceryStore } from '../../../stores/useGroceryStore';

/** True when the cart that came to checkout was emptied, or the customer shops at another store by now. */
export function useIsCartGone() {
  const { products, isLoaded, refetch } = useCart();
  const location = useGroceryStore().store.store_location_id;
  const [firstLocation] = useState(location);
  // Another tab or device may have ordered it, or this very page before a reload.
  useEffect(() => {
    refetch();
    return appState.onChange((state) => {
      if (state === 'active') refetch();
    });
  }, [refetch]);
  return (isLoaded && products.size === 0) || location !== firstLocation;
}
