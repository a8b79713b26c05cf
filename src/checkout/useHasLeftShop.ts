import { useState } from 'react';
import { useGroceryStore } from '../stores/useGroceryStore';

/** True once the customer shops at another store, or picks up what was to come: a link or another device can change that. */
export function useHasLeftShop() {
  const { store, isPickup } = useGroceryStore();
  const shop = `${store.store_location_id} ${isPickup}`;
  const [firstShop] = useState(shop);
  return shop !== firstShop;
}
