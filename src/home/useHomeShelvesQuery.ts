import { useQuery } from '@tanstack/react-query';
import { readShelves } from '../catalog/normalizeShelves';
import type { ShelfRecord } from '../catalog/ShelfRecord';
import { OTHER_SHELF_TYPES, TIME_IN_MILLISECONDS } from '../config/constants';
import { useShelvesCoupons } from '../coupons/useShelvesCoupons';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithAuth } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import type { StoreParams } from '../shopping/shopSelectors';
import { useCartShop } from '../shopping/useShop';
import { buildQuickLinks, type PopularCategory } from './quick-links/buildQuickLinks';
import type { QuickLinkRecord } from './quick-links/QuickLinkRecord';

interface HomeShelvesData {
  homeShelves: ShelfRecord[];
  quickLinks: QuickLinkRecord[];
}

const FRESH_FOR = 30 * TIME_IN_MILLISECONDS.MINUTE;

const findPopularCategories = (shelves: ShelfRecord[]) =>
  shelves.findIndex(({ type }) => type === OTHER_SHELF_TYPES.POPULAR_CATEGORIES);
const getHasSaleShelf = (shelves: ShelfRecord[]) => shelves.some(({ name }) => name === 'Deals');

async function fetchHomeShelves(shop: StoreParams): Promise<HomeShelvesData> {
  const { body } = await fetchWithAuth<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_HOME,
    { params: { ...shop } },
  );
  const shelves = readShelves(body?.shelves);
  const place = findPopularCategories(shelves);
  const categories = shelves[place] as ShelfRecord<PopularCategory> | undefined;
  const homeShelves = shelves.filter((_, index) => index !== place);
  return { homeShelves, quickLinks: buildQuickLinks(categories, getHasSaleShelf(homeShelves)) };
}

/** The shop window of the store location in use. Its coupons are in the wallet for as long as this is held. */
export function useHomeShelvesQuery() {
  const shop = useCartShop();
  const { store_location_id } = shop;
  const query = useQuery({
    queryKey: [QUERIES.HOME_SHELVES, store_location_id],
    queryFn: () => fetchHomeShelves(shop),
    enabled: Boolean(store_location_id),
    staleTime: FRESH_FOR,
    gcTime: FRESH_FOR,
    refetchInterval: 8 * TIME_IN_MILLISECONDS.HOUR,
    refetchIntervalInBackground: true,
  });
  useShelvesCoupons(query.data?.homeShelves);
  return query;
}
