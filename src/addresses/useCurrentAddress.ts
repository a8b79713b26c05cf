import { useSelector } from 'react-redux';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import type { CustomerAddress } from './CustomerAddress';
import { useAddressesQuery } from './useAddressesQuery';

const NO_ADDRESS: Partial<CustomerAddress> = {};

/** The address that the customer shops for; an empty record while it is not known. */
export function useCurrentAddress() {
  const { data: addresses } = useAddressesQuery();
  const id = useSelector(getDefaultShoppingAddressId);
  return addresses?.get(id ?? 0) ?? NO_ADDRESS;
}
