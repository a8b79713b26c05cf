import { useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { alertListFailure } from '../my-items/alertListFailure';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { store } from '../state/store';
import { getUserId } from '../user/userSelectors';
import { addFavoriteShopper, removeFavoriteShopper } from './preferredShopperRequests';

/** Nobody waits for a change: it tells of its failure itself, also when its screen is gone. */
function usePairingMutation<Given>(send: (customerId: number, given: Given) => Promise<void>) {
  const customerId = useSelector(getUserId);
  return useMutation({
    mutationFn: (given: Given) => send(customerId!, given),
    onMutate: () => ({ customerId }),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: [QUERIES.PREFERRED_SHOPPERS] }),
    onError(_error, _given, sender) {
      if (sender?.customerId === getUserId(store.getState())) void alertListFailure();
    },
  });
}

export const useAddPreferredShopperMutation = (shopperId: number | null | undefined) =>
  usePairingMutation<void>((customerId) => addFavoriteShopper(customerId, shopperId));

/** It is started with the id of the pairing. */
export const useRemovePreferredShopperMutation = () => usePairingMutation(removeFavoriteShopper);
