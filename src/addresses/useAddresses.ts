import { useSelector } from 'react-redux';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import type { AddressMap, CustomerAddress } from './CustomerAddress';
import { useAddressesQuery } from './useAddressesQuery';

const NO_ADDRESSES: AddressMap = {};
const NO_ADDRESS: Partial<CustomerAddress> = {};

/** The saved addresses, and the one that the customer shops for. */
export function useAddresses() {
  const { data: addresses = NO_ADDRESSES } = useAddressesQuery();
  const currentId = useSelector(getDefaultShoppingAddressId);
  return { addresses, currentAddress: addresses[currentId ?? 0] ?? NO_ADDRESS };
}
