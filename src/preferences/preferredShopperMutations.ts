import { type InfiniteData, useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { alertListFailure } from '../my-items/alertListFailure';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { reloadQueries } from '../net/reloadQueries';
import { getUserId } from '../user/userSelectors';
import type { PreferredShoppersPage } from './PreferredShopperRecord';
import { addFavoriteShopper, removeFavoriteShopper } from './preferredShopperRequests';

type Id = number | null | undefined;
const queryKey = [QUERIES.PREFERRED_SHOPPERS];

/** Nobody waits for a change: it tells of its failure itself, also when its screen is gone. */
const AFTERWARDS = {
  onSettled: () => void reloadQueries(queryKey),
  onError: () => void alertListFailure(),
};

export function useAddPreferredShopperMutation(shopperId: Id) {
  const customerId = useSelector(getUserId);
  return useMutation({
    ...AFTERWARDS,
    mutationFn: () => addFavoriteShopper(customerId!, shopperId),
  });
}

/** It is started with the id of the pairing. The card goes at once, so that nobody removes it twice. */
export function useRemovePreferredShopperMutation(shopperId?: Id) {
  const customerId = useSelector(getUserId);
  return useMutation({
    ...AFTERWARDS,
    mutationFn: (pairingId: number) => removeFavoriteShopper(customerId!, shopperId, pairingId),
    async onMutate(pairingId) {
      await queryClient.cancelQueries({ queryKey, exact: true });
      queryClient.setQueryData<InfiniteData<PreferredShoppersPage>>(queryKey, (list) => {
        const pages = list?.pages.map((page) => ({
          ...page,
          favorites: page.favorites.filter(({ id }) => id !== pairingId),
        }));
        return list && pages && { ...list, pages };
      });
    },
  });
}
