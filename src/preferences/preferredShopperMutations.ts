import { type InfiniteData, useMutation } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { showFailureAlert } from '../components/overlays/alerts';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { QUERIES } from '../net/QUERIES';
import { queryClient } from '../net/queryClient';
import { reloadQueries } from '../net/reloadQueries';
import { untilAnswered } from '../net/untilAnswered';
import { getUserId } from '../user/userSelectors';
import { isPreferred, type PreferredShoppersPage } from './PreferredShopperRecord';
import {
  addFavoriteShopper,
  getPreferredShopper,
  removeFavoriteShopper,
} from './preferredShopperRequests';

type Id = number | null | undefined;
const queryKey = [QUERIES.PREFERRED_SHOPPERS];

/** Nobody waits for a change: it tells of its failure itself, also when its screen is gone. */
const AFTERWARDS = {
  onSettled: () => void reloadQueries(queryKey),
  onError(_: unknown, _change: unknown, takeBack?: () => void) {
    takeBack?.();
    void showFailureAlert();
  },
};

export function useAddPreferredShopperMutation(shopperId: Id) {
  const customerId = useSelector(getUserId);
  return useMutation({
    ...AFTERWARDS,
    mutationFn: () => addFavoriteShopper(customerId!, shopperId),
  });
}

/**
 * It is started with the id of the pairing. Without one it finds out whether there is a pairing to end.
 * The card goes at once, so that nobody removes it twice.
 */
export function useRemovePreferredShopperMutation(shopperId?: Id) {
  const customerId = useSelector(getUserId);
  const findPairing = async () => {
    const read = () => getPreferredShopper(customerId, shopperId);
    const pairing = await untilAnswered(read, { patience_ms: TIME_IN_MILLISECONDS.MINUTE });
    return isPreferred(pairing) ? pairing.id : undefined;
  };
  return useMutation({
    ...AFTERWARDS,
    async mutationFn(pairingId: number | void) {
      const id = pairingId ?? (await findPairing());
      if (id) await removeFavoriteShopper(customerId!, shopperId, id);
    },
    async onMutate(pairingId) {
      await queryClient.cancelQueries({ queryKey, exact: true });
      const shown = queryClient.getQueryData(queryKey);
      queryClient.setQueryData<InfiniteData<PreferredShoppersPage>>(queryKey, (list) => {
        const pages = list?.pages.map((page) => ({
          ...page,
          favorites: page.favorites.filter(({ id }) => id !== pairingId),
        }));
        return list && pages && { ...list, pages };
      });
      return () => void queryClient.setQueryData(queryKey, shown);
    },
  });
}
