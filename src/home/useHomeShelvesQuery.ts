import { useQuery } from '@tanstack/react-query';
import { normalizeShelf } from '../catalog/normalizeShelves';
import type { ShelfRecord } from '../catalog/ShelfRecord';
import { OTHER_SHELF_TYPES, TIME_IN_MILLISECONDS } from '../config/constants';
import { useShelvesCoupons } from '../coupons/useShelvesCoupons';
import { ENDPOINT } from '../net/ENDPOINT';
import { fetchWithStoreParams } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { useGroceryStore } from '../stores/useGroceryStore';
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

async function fetchHomeShelves(): Promise<HomeShelvesData> {
  const { body } = await fetchWithStoreParams<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_HOME,
  );
  const shelves = (body?.shelves ?? []).map(normalizeShelf);
  const place = findPopularCategories(shelves);
  const categories = shelves[place] as ShelfRecord<PopularCategory> | undefined;
  const homeShelves = shelves.filter((_, index) => index !== place);
  return { homeShelves, quickLinks: buildQuickLinks(categories, getHasSaleShelf(homeShelves)) };
}

/** The shop window of the store location in use. Its coupons are in the wallet for as long as this is held. */
export function useHomeShelvesQuery() {
  const { store_location_id } = useGroceryStore().store;
  const query = useQuery({
    queryKey: [QUERIES.HOME_SHELVES, store_location_id],
    queryFn: fetchHomeShelves,
    enabled: Boolean(store_location_id),
    staleTime: FRESH_FOR,
    gcTime: FRESH_FOR,
    refetchInterval: 8 * TIME_IN_MILLISECONDS.HOUR,
    refetchIntervalInBackground: true,
  });
  useShelvesCoupons(query.data?.homeShelves);
  return query;
}
