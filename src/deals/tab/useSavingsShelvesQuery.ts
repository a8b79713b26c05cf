import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { normalizeShelf } from '../../catalog/normalizeShelves';
import type { ShelfRecord } from '../../catalog/ShelfRecord';
import { OTHER_SHELF_TYPES, TIME_IN_MILLISECONDS } from '../../config/constants';
import type { ServerCoupon } from '../../coupons/CouponRecord';
import { fileAnsweredCoupons } from '../../coupons/fileAnsweredCoupons';
import { useShelvesCoupons } from '../../coupons/useShelvesCoupons';
import { ENDPOINT } from '../../net/ENDPOINT';
import { FetchService } from '../../net/FetchService';
import { fetchWithStoreParams } from '../../net/fetchWithAuth';
import { QUERIES } from '../../net/QUERIES';
import { getUpcomingOrders } from '../../orders/ordersSelectors';
import { useGroceryStore } from '../../stores/useGroceryStore';

async function savingsShelvesFetcher() {
  const { store_location_id } = FetchService.getStoreParams();
  const { body } = await fetchWithStoreParams<{ shelves?: ShelfRecord[] } | undefined>(
    ENDPOINT.SHELVES_SAVINGS,
  );
  const shelves = (body?.shelves ?? []).map(normalizeShelf);
  const coupons = shelves.find(({ type }) => type === OTHER_SHELF_TYPES.COUPONS)?.items;
  if (coupons) fileAnsweredCoupons(coupons as ServerCoupon[], store_location_id);
  return { shelves };
}

/** The shelves of the deals tab. They load again when an order is placed, cancelled or finished. */
export function useSavingsShelvesQuery() {
  const { store_location_id } = useGroceryStore().store;
  const upcomingOrders = useSelector(getUpcomingOrders).length;
  const query = useQuery({
    queryKey: [QUERIES.SAVINGS_SHELVES, store_location_id, upcomingOrders],
    queryFn: savingsShelvesFetcher,
    enabled: Boolean(store_location_id),
    staleTime: 30 * TIME_IN_MILLISECONDS.MINUTE,
    refetchInterval: 8 * TIME_IN_MILLISECONDS.HOUR,
    refetchIntervalInBackground: true,
    placeholderData: keepPreviousData,
  });
  useShelvesCoupons(query.isPlaceholderData ? undefined : query.data?.shelves);
  return query;
}
