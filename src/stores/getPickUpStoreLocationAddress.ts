import type { CustomerAddress } from '../addresses/CustomerAddress';
import type { PickupLocation } from './AvailableStores';

/** Where the orders of an address are collected, in one line or only up to its first comma. Empty when not known. */
export function getPickUpStoreLocationAddress(
  locations: PickupLocation[] | undefined,
  address: Partial<CustomerAddress> | undefined,
  firstPartOnly = false,
) {
  const id = address?.pickup_store_location_id;
  const line = locations?.find((location) => location.store_location_id === id)?.address || '';
  return firstPartOnly ? line.split(',')[0]! : line;
}
