import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { formatSavingsHistory, type ServerSavings } from './savings/formatSavingsHistory';

async function fetchSavingsHistory() {
  const { body } = await fetchWithAuth<ServerSavings>(ENDPOINT.SAVINGS_HISTORY);
  return formatSavingsHistory(body);
}

/** The money and the time that all past orders have saved the customer. */
export const useSavingsHistoryQuery = () =>
  useQuery({
    queryKey: [QUERIES.SAVINGS_HISTORY],
    queryFn: fetchSavingsHistory,
    staleTime: 5 * TIME_IN_MILLISECONDS.MINUTE,
  });
