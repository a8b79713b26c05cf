import { NO_ADDRESSES } from './addressCache';
import type { CustomerAddress } from './CustomerAddress';
import { useAddressesQuery } from './useAddressesQuery';
import { type AddressChange, useCreateAddressMutation } from './useCreateAddressMutation';
import { useCurrentAddress } from './useCurrentAddress';
import { useRemoveAddressMutation } from './useRemoveAddressMutation';

/** The saved addresses, the one that the customer shops for, and the ways to change them. */
export function useAddresses() {
  const { data, isFetching, dataUpdatedAt, isError, refetch } = useAddressesQuery();
  const { mutateAsync: save, isPending: isSaving } = useCreateAddressMutation();
  const { mutate: removeAddress } = useRemoveAddressMutation();
  return {
    addresses: data ?? NO_ADDRESSES,
    currentAddress: useCurrentAddress(),
    /** The first answer of the server is still on its way. */
    isLoading: isFetching && !dataUpdatedAt,
    isError,
    refetch,
    /** `onSuccess` is called also when the screen has closed meanwhile. */
    addOrUpdateAddress: (change: AddressChange, onSuccess?: (saved: CustomerAddress) => void) =>
      void save(change).then(onSuccess, NOOP),
    /** What this screen gave to `addOrUpdateAddress` is on its way. */
    isSaving,
    removeAddress,
  };
}
