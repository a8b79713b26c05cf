import { useQuery } from '@tanstack/react-query';
import { getPlacingStage } from '../checkout/newOrderSelectors';
import { getIsPurchasingPack } from '../membership/ppoPassesSelectors';
import { ENDPOINT } from '../net/ENDPOINT';
import { fillPath } from '../net/fillPath';
import { QUERIES } from '../net/QUERIES';
import { httpClient } from '../platform/httpClient';
import { installedApp } from '../platform/installedApp';
import type { RootState } from '../state/rootReducer';
import { store } from '../state/store';
import { reloadIfItHelps } from './reloadIfItHelps';

const { appVersion: version, appId } = installedApp;
const source = appId.replace('-staging', '');

/** A plain question: it comes before anybody is signed in. */
export async function isAppUpdateAvailableQuery(app: { version: string; source: string }) {
  const { text } = await httpClient(fillPath(ENDPOINT.POMBEL, app.version, app.source));
  return { newVersionAvailable: Boolean(JSON.parse(text)?.newVersionAvailable) };
}

/** A page that is loaded anew would not know what has become of it. */
const isPaying = (state: RootState) =>
  getPlacingStage(state) === 'running' || getIsPurchasingPack(state);

async function askForUpdate() {
  const answer = await isAppUpdateAvailableQuery({ version, source });
  if (answer.newVersionAvailable && !isPaying(store.getState())) void reloadIfItHelps().catch(NOOP);
  return answer;
}

/** Asked at the start, and whenever the customer comes back to the app. A question that fails found nothing new. */
export const useIsAppUpdateAvailable = () =>
  useQuery({
    queryKey: [QUERIES.POMBEL, version],
    queryFn: askForUpdate,
    enabled: version !== '0.0.0', // an engineer's own build
    initialData: { newVersionAvailable: false },
    staleTime: 0,
    // A browser goes on with the newer version as soon as it may.
    refetchInterval: ({ state: { data } }) =>
      !!data?.newVersionAvailable && isPaying(store.getState()) && 2000,
  });
