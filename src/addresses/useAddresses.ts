import { useSelector } from 'react-redux';
import { getDefaultShoppingAddressId } from '../user/userSelectors';
import { NO_ADDRESSES } from './addressCache';
import type { CustomerAddress } from './CustomerAddress';
import { useAddressesQuery } from './useAddressesQuery';
import { useCreateAddressMutation } from './useCreateAddressMutation';
import { useRemoveAddressMutation } from './useRemoveAddressMutation';

const NO_ADDRESS: Partial<CustomerAddress> = {};

/** The saved addresses, the one that the customer shops for, and the ways to change them. */
export function useAddresses() {
  const query = useAddressesQuery();
  const addresses = query.data ?? NO_ADDRESSES;
  const currentId = useSelector(getDefaultShoppingAddressId);
  const { mutate: addOrUpdateAddress, isPending: isSaving } = useCreateAddressMutation();
  const { mutate: removeAddress } = useRemoveAddressMutation();
  return {
    addresses,
    currentAddress: addresses.get(currentId ?? 0) ?? NO_ADDRESS,
    /** The first answer of the server is still on its way. */
    isLoading: query.isFetching && !query.dataUpdatedAt,
    isError: query.isError,
    refetch: query.refetch,
    addOrUpdateAddress,
    /** What this screen gave to `addOrUpdateAddress` is on its way. */
    isSaving,
    removeAddress,
  };
}
