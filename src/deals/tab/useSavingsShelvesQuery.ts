import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { readShelves } from '../../catalog/normalizeShelves';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { TIME_IN_MILLISECONDS } from '../../config/constants';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { fetchWithAuth } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { getUpcomingOrders } from '../../orders/ordersSelectors';
import type { StoreParams } from '../../shopping/shopSelectors';
import { useCartShop } from '../../shopping/useShop';

async function savingsShelvesFetcher(shop: StoreParams) {
  const { body } = await fetchWithAuth<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_SAVINGS,
    { params: { ...shop } },
  );
  return { shelves: readShelves(body?.shelves) };
}

/** The shelves of the deals tab. They load again when an order is placed, cancelled or finished. */
export function useSavingsShelvesQuery() {
  const shop = useCartShop();
  const { store_location_id } = shop;
  const upcomingOrders = useSelector(getUpcomingOrders).length;
  const query = useQuery({
    queryKey: [QUERIES.SAVINGS_SHELVES, store_location_id, upcomingOrders],
    queryFn: () => savingsShelvesFetcher(shop),
    enabled: Boolean(store_location_id),
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    refetchInterval: 8 * TIME_IN_MILLISECONDS.HOUR,
    refetchIntervalInBackground: true,
    // An order is no reason to take them off the screen; another store is.
    placeholderData: (shelves, asked) =>
      asked?.queryKey[1] === store_location_id ? shelves : undefined,
  });
  useShelvesCoupons(query.data?.shelves);
  return query;
}
