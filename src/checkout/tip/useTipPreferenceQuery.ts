import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { fillPath } from '../../net/fillPath';
import { QUERIES } from '../../net/QUERIES';
import { untilAnswered } from '../../net/untilAnswered';
import { getUserId } from '../../user/userSelectors';
import type { TipPreference } from './TipPreference';

const NO_PREFERENCE = -1;
const NO_PRE_TIP = -2;

async function fetchTipPreference(userId: number): Promise<TipPreference> {
  const { body } = await fetchWithAuth<{ data?: { position?: number | null } | null } | undefined>(
    fillPath(ENDPOINT.PRETIP_PREFERENCE, userId),
  );
  const position = body?.data?.position || NO_PREFERENCE;
  return { position, isPreTipAllowed: position !== NO_PRE_TIP };
}

/** What the customer usually tips at checkout. There is no data until the server has told. */
export function useTipPreferenceQuery() {
  const userId = useSelector(getUserId);
  return useQuery({
    queryKey: [QUERIES.TIP_PREFERENCE, userId],
    queryFn: () => untilAnswered(() => fetchTipPreference(userId!)),
    enabled: userId !== undefined,
  });
}
