import type { AddressMap, CustomerAddress, NewAddress } from '../CustomerAddress';

/** The saved address that another one equals. The zip code tells the state. */
export const findDuplicate = (
  addresses: AddressMap,
  address: NewAddress & Partial<CustomerAddress>,
) =>
  [...addresses.values()].find(
    (saved) =>
      saved.id !== address.id &&
      saved.street1 === address.street1 &&
      (saved.street2 ?? '') === (address.street2 ?? '') &&
      saved.city === address.city &&
      saved.zip_code === address.zip_code,
  );
