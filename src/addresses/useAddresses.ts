import { NO_ADDRESSES } from './addressCache';
import { useAddressesQuery } from './useAddressesQuery';
import { useCreateAddressMutation } from './useCreateAddressMutation';
import { useCurrentAddress } from './useCurrentAddress';
import { useRemoveAddressMutation } from './useRemoveAddressMutation';

/** The saved addresses, the one that the customer shops for, and the ways to change them. */
export function useAddresses() {
  const { data, isFetching, dataUpdatedAt, isError, refetch } = useAddressesQuery();
  const { mutate: addOrUpdateAddress, isPending: isSaving } = useCreateAddressMutation();
  const { mutate: removeAddress } = useRemoveAddressMutation();
  return {
    addresses: data ?? NO_ADDRESSES,
    currentAddress: useCurrentAddress(),
    /** The first answer of the server is still on its way. */
    isLoading: isFetching && !dataUpdatedAt,
    isError,
    refetch,
    addOrUpdateAddress,
    /** What this screen gave to `addOrUpdateAddress` is on its way. */
    isSaving,
    removeAddress,
  };
}
