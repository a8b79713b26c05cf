import { useMutation } from '@tanstack/react-query';
import { AnalyticsService } from '../analytics/AnalyticsService';
import { buildAddressFailAnalytics } from '../analytics/buildAddressFailAnalytics';
import { ADDRESSES } from '../analytics/vocabulary';
import type { ApiError } from '../net/callApi';
import { request } from '../net/fetchWithAuth';
import { CHANGE_MS, sendChange } from '../net/settle';
import { untilAnswered } from '../net/untilAnswered';
import { workInTurn } from '../state/inTurn';
import { deliveryOf } from '../stores/deliveryOf';
import { forgetAvailableStores } from '../stores/getAvailableStores';
import type { StoreChoice } from '../stores/StoreChoice';
import { awaitAddresses, keepAddress, readAddresses, reloadAddresses } from './addressCache';
import { type AddressList, createAddress, fetchAddresses, updateAddress } from './addressRequests';
import type { CustomerAddress, NewAddress } from './CustomerAddress';
import { explainAddressError } from './explainAddressError';
import { hasSameLines } from './hasSameLines';
import { touchedLines } from './touchedLines';

/** An address to save, a saved one with its lines from before the change, or the store that was chosen for it. */
export type AddressChange =
  | (StoreChoice & { address: CustomerAddress; before?: undefined })
  | { address: NewAddress & Partial<CustomerAddress>; before?: NewAddress; store?: undefined };

/** Nothing but what the customer has touched: the rest may be newer at the server. */
function readTouched(change: AddressChange): Partial<CustomerAddress> {
  if (change.store) return deliveryOf(change);
  const { id: _, ...lines } = change.address;
  return change.before ? touchedLines(lines, change.before) : lines;
}

/** The record as the server has it now, since another device may have changed it. */
async function readRecord(id: number) {
  const read = () => request<AddressList>(fetchAddresses());
  const { body } = await untilAnswered(read, { patience_ms: CHANGE_MS });
  const listed = body.customer_addresses?.find((one) => one.id === id);
  return listed ?? readAddresses().get(id); // one that was saved just now may not be listed yet
}

async function createAddressMutater(change: AddressChange) {
  const { id } = change.address;
  const isTwin = (saved: CustomerAddress) => !id && hasSameLines(saved, change.address);
  const findTwin = () => [...readAddresses().values()].find(isTwin);
  // A form that was closed on a slow line may have saved it since; another device may have deleted it.
  if (findTwin()) await awaitAddresses();
  const twin = findTwin();
  if (twin) return twin;
  const touched = readTouched(change);
  const isSent = (saved: CustomerAddress) => {
    const sent = { ...saved, ...touched };
    const { pickup_store_location_id: place } = saved;
    return (
      saved.id === (id ?? saved.id) &&
      hasSameLines(saved, sent) &&
      saved.order_delivery_type === sent.order_delivery_type &&
      place === (touched.pickup_store_location_id ?? place) // left out, it may stay
    );
  };
  const known = id ? await readRecord(id) : undefined;
  const save = () =>
    sendChange<CustomerAddress, AddressList>(
      id ? updateAddress({ ...known, ...touched, id }) : createAddress(change.address),
      {
        read: fetchAddresses(),
        wish: id ? undefined : `address ${JSON.stringify(touched)}`,
        // The last one is the newest: somebody may have saved the same lines before.
        find: ({ customer_addresses }) => customer_addresses?.findLast(isSent),
        proof: 'id',
      },
    );
  // A needless note of the store, carried out late, would undo what follows it.
  const saved = known && change.store && isSent(known) ? known : await save();
  keepAddress(saved); // before the next change begins
  return saved;
}

/** Saves a new address, or a saved one anew. */
export const useCreateAddressMutation = () =>
  useMutation<CustomerAddress, ApiError, AddressChange>({
    mutationFn: (change) => workInTurn('customer', () => createAddressMutater(change)),
    // Without a store it is the lines that have changed: it may lie in another town now.
    onSuccess: ({ id }, { store }) => (store ? undefined : forgetAvailableStores(id)),
    onError: (error, { address, store }) => {
      void reloadAddresses();
      if (store) return undefined; // the customer shops there all the same
      const properties = buildAddressFailAnalytics(address, error);
      AnalyticsService.track(ADDRESSES.ADDRESS_CREATION_FAILURE, properties);
      return explainAddressError(error);
    },
  });
