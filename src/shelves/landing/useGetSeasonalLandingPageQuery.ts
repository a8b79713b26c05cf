import { useQuery } from '@tanstack/react-query';
import { normalizeShelf } from '../../catalog/normalizeShelves';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithContextParams } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { useContextParams } from '../../shopping/useContextParams';
import { useCurrentContext } from '../../shopping/useCurrentContext';

async function getSeasonalLandingPage(slug?: string, type?: string) {
  const { body } = await fetchWithContextParams<
    { page_title?: string; shelves?: ShelfRecord[] } | undefined
  >(ENDPOINT.SEASONAL_LANDING_PAGE, {
    params: { landing_page_slug: slug, landing_page_type: type },
  });
  return { title: body?.page_title, shelves: (body?.shelves ?? []).map(normalizeShelf) };
}

/** A page of shelves that the server has put together, at the store that the customer shops at. */
export function useGetSeasonalLandingPageQuery(slug?: string, type?: string) {
  const { store_location_id } = useContextParams();
  const { isOrderContext } = useCurrentContext();
  const query = useQuery({
    queryKey: [QUERIES.SEASONAL_LANDING_PAGE, slug, type, store_location_id],
    queryFn: () => getSeasonalLandingPage(slug, type),
  });
  useShelvesCoupons(query.data?.shelves, isOrderContext);
  return query;
}
