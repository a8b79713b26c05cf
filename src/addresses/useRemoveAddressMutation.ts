import { useMutation } from '@tanstack/react-query';
import { type ApiError, isGone } from '../net/callApi';
import { sendChange } from '../net/settle';
import { workInTurn } from '../state/inTurn';
import { changeAddresses, confirmAddresses, readAddresses, reloadAddresses } from './addressCache';
import { type AddressList, deleteAddress, fetchAddresses } from './addressRequests';
import type { AddressMap } from './CustomerAddress';
import { explainAddressError } from './explainAddressError';

const removeAddress = (removed: number) =>
  sendChange<unknown, AddressList>(deleteAddress(removed), {
    read: fetchAddresses(),
    find: ({ customer_addresses }) =>
      customer_addresses?.every(({ id }) => id !== removed) || undefined,
  }).catch((error: unknown) => {
    if (!isGone(error)) throw error;
  });

const without = (removed: number) => (addresses: AddressMap) =>
  new Map([...addresses].filter(([id]) => id !== removed));

/** Puts one address of an earlier list back into its place. Whatever else has changed since then stays. */
const withAgain = (addresses: AddressMap, before: AddressMap, removed: number) =>
  new Map([
    ...[...before].filter(([id]) => id === removed || addresses.has(id)),
    ...addresses, // known ones keep their places
  ]);

/** The address leaves the list at once, and comes back when the server does not delete it. */
export const useRemoveAddressMutation = () =>
  useMutation<unknown, ApiError, number, AddressMap>({
    mutationFn: (id) => workInTurn('customer', () => removeAddress(id)),
    onMutate: (id) => {
      const before = readAddresses();
      changeAddresses(without(id));
      return before;
    },
    // A list that was asked for meanwhile still has it.
    onSuccess: (_, id) => confirmAddresses(without(id)),
    onError: (error, id, before) => {
      if (before?.has(id)) changeAddresses((addresses) => withAgain(addresses, before, id));
      void reloadAddresses();
      return explainAddressError(error);
    },
  });
