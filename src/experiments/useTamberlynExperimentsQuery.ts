import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithStoreParams } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { useGroceryStore } from '../stores/useGroceryStore';
import { getUserId } from '../user/userSelectors';

/** What the server lets a customer see of its experiments, by experiment. */
type Variations = Record<string, { value: string } | undefined>;

async function fetchVariations() {
  const { body } = await fetchWithStoreParams<{ variations?: Variations }>(
    ENDPOINT.TAMBERLYN_EXPERIMENTS,
  );
  return body.variations ?? null;
}

/** The server decides these experiments, for a customer and a store. */
export function useTamberlynExperimentsQuery() {
  const userId = useSelector(getUserId);
  const { store } = useGroceryStore();
  return useQuery({
    queryKey: [QUERIES.TAMBERLYN_EXPERIMENTS, userId, store.store_location_id],
    queryFn: fetchVariations,
    enabled: userId !== undefined,
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    // What a customer sees must not change under their eyes.
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
    retryOnMount: false,
  });
}
