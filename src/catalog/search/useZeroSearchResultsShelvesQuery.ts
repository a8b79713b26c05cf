import { useQuery } from '@tanstack/react-query';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useShopHere } from '../../shopping/useShopHere';
import { readShelves } from '../normalizeShelves';
import type { ShelfRecord } from '../ShelfRecord';

async function fetchShelves(shop: StoreParams, term?: string) {
  const { body } = await fetchWithAuth<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_EMPTY_SEARCH,
    { params: { ...shop, query: term } },
  );
  return readShelves(body?.shelves);
}

/** What the store offers to somebody whose search has found nothing. */
export function useZeroSearchResultsShelvesQuery(term?: string) {
  const here = useShopHere();
  const { shop } = here;
  const { data, isLoading } = useQuery({
    queryKey: [QUERIES.ZERO_SEARCH_RESULTS_SHELVES, term, shop.store_location_id],
    queryFn: () => fetchShelves(shop, term),
  });
  useShelvesCoupons(data?.length ? data : undefined, here);
  return { data, isLoading };
}
