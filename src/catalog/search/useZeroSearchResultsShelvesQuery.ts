import { useQuery } from '@tanstack/react-query';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithContextParams } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { useContextParams } from '../../shopping/useContextParams';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { normalizeShelf } from '../normalizeShelves';
import type { ShelfRecord } from '../ShelfRecord';

async function fetchShelves(term?: string) {
  const { body } = await fetchWithContextParams<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_EMPTY_SEARCH,
    { params: term ? { query: term } : {} },
  );
  return (body?.shelves ?? []).map(normalizeShelf);
}

/** What the store offers to somebody whose search has found nothing. */
export function useZeroSearchResultsShelvesQuery(term?: string) {
  const { store_location_id } = useContextParams();
  const { isOrderContext } = useCurrentContext();
  const { data, isLoading } = useQuery({
    queryKey: [QUERIES.ZERO_SEARCH_RESULTS_SHELVES, term, store_location_id],
    queryFn: () => fetchShelves(term),
  });
  useShelvesCoupons(data?.length ? data : undefined, isOrderContext);
  return { data, isLoading };
}
