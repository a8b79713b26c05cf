import type { CustomerAddress } from '../addresses/CustomerAddress';
import type { PickupLocation } from './AvailableStores';
import { getAddressParts } from './getAddressParts';
import { getPickUpStoreLocationAddress } from './getPickUpStoreLocationAddress';

/** The place where an order changes hands, in parts, and the line that names its town. */
export function getStoreOrCurrentAddressDetails(
  locations: PickupLocation[] | undefined,
  address: Partial<CustomerAddress> | undefined,
  isPickup = false,
) {
  if (!isPickup)
    return {
      addressDetailsObject: address,
      addressDetailsString: address?.city
        ? [address.city, address.state, address.zip_code].join(', ')
        : '',
    };

  const line = getPickUpStoreLocationAddress(locations, address);
  const parts = getAddressParts(line);
  return {
    addressDetailsObject: parts,
    addressDetailsString: line && `${parts.city}, ${parts.state} ${parts.zip_code}`,
  };
}
