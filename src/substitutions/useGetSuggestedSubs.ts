import { useQuery } from '@tanstack/react-query';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { request } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { useContextParams } from '../shopping/useContextParams';
import { readSuggestions, type SuggestionsBody } from './readSuggestions';
import { getSuggestedSubs } from './substitutionsRequests';

async function fetchSuggestedSubs(productId: number, alwaysShowSubs: boolean) {
  const { body } = await request<SuggestionsBody | undefined>({
    ...getSuggestedSubs(productId, alwaysShowSubs),
    includeContextParams: true,
  });
  return readSuggestions(body);
}

/** What could take a product's place, in the store of the cart or of the order that is being edited. */
export function useGetSuggestedSubs(productId: number | undefined, alwaysShowSubs: boolean) {
  const { store_location_id } = useContextParams();
  return useQuery({
    queryKey: [QUERIES.SUGGESTED_SUBSTITUTIONS, productId, store_location_id, alwaysShowSubs],
    queryFn: () => fetchSuggestedSubs(productId!, alwaysShowSubs),
    enabled: Boolean(productId && store_location_id),
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
  });
}
