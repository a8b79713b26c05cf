/*
 * Fetches a landing page's title and shelves for the current store, and keeps them in the query
 * cache. The hook reads the shop, runs the query once a store is known, and passes the shelves on
 * to `useShelvesCoupons`.
 */
import { useQuery } from '@tanstack/react-query';
import { readShelves } from '../../catalog/normalizeShelves';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useShopHere } from '../../shopping/useShopHere';

async function getSeasonalLandingPage(shop: StoreParams, slug?: string, type?: string) {
  const { body } = await fetchWithAuth<
    { page_title?: string; shelves?: ShelfRecord[] } | undefined
  >(ENDPOINT.SEASONAL_LANDING_PAGE, {
    params: { ...shop, landing_page_slug: slug, landing_page_type: type },
  });
  // The body may be undefined; the title is then undefined too, and `readShelves` has to cope with
  // that.
  return { title: body?.page_title, shelves: readShelves(body?.shelves) };
}

/** A page of shelves that the server has put together, at the store that the customer shops at. */
export function useGetSeasonalLandingPageQuery(slug?: string, type?: string) {
  const here = useShopHere();
  const { shop } = here;
  // The store is in the key, so the same slug at another store has an entry of its own.
  const query = useQuery({
    queryKey: [QUERIES.SEASONAL_LANDING_PAGE, slug, type, shop.store_location_id],
    queryFn: () => getSeasonalLandingPage(shop, slug, type),
    enabled: Boolean(shop.store_location_id),
  });
  useShelvesCoupons(query.data?.shelves, here);
  return query;
}
