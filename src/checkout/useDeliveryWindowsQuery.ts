import { useQuery } from '@tanstack/react-query';
import { useSelector } from 'react-redux';
import { TIME_IN_MILLISECONDS } from '../config/constants';
import { ENDPOINT } from '../net/ENDPOINT';
import { request } from '../net/fetchWithAuth';
import { QUERIES } from '../net/QUERIES';
import { GetConfig } from '../net/RequestConfig';
import { useGroceryStore } from '../stores/useGroceryStore';
import { getUserId } from '../user/userSelectors';
import type { ServerTimeSlot, TimeSlot, TimeSlotDay } from './TimeSlot';
import { getWideDeliveryWindows } from './windows/getWideDeliveryWindows';
import { mapDay } from './windows/mapDay';
import { normalizeDeliveryWindowArray } from './windows/normalizeDeliveryWindowArray';

interface WindowsRequest {
  customer_address_id: number | undefined;
  order_line_count: number;
  contains_alcohol: boolean;
}
interface WindowsQuestion extends WindowsRequest {
  utc_offset?: string;
  useLargerDeliveryWindows?: boolean;
  hideUnavailable?: boolean;
}
interface Windows {
  timeSlots: TimeSlotDay[];
  firstAvailable?: TimeSlot;
}

const NO_WINDOWS: Windows = { timeSlots: [] };

const getDeliveryWindows = (params: WindowsRequest) =>
  GetConfig({ endpoint: ENDPOINT.DELIVERY_WINDOWS, params: { ...params } });

export async function deliveryWindowsFetcher({
  utc_offset,
  useLargerDeliveryWindows: isWide,
  hideUnavailable,
  ...order
}: WindowsQuestion): Promise<Windows> {
  const { body } = await request<{ time_slots?: ServerTimeSlot[] } | undefined>(
    getDeliveryWindows(order),
  );
  if (!body) return NO_WINDOWS;
  if (!body.time_slots) throw new Error('The answer holds no delivery windows');

  const wanted = body.time_slots.filter(({ available }) => available || !hideUnavailable);
  const slots = normalizeDeliveryWindowArray(wanted, utc_offset);
  const days = mapDay(isWide ? getWideDeliveryWindows(slots) : slots);
  return {
    timeSlots: days,
    firstAvailable: days.flatMap(({ timeSlots }) => timeSlots).find(({ available }) => available),
  };
}

/** The windows of an address, by day. While `isPlaceholderData`, no days do not mean that there are none. */
export function useDeliveryWindowsQuery(
  { hideUnavailable = false, ...rest }: WindowsQuestion,
  { enabled = true } = {},
) {
  const userId = useSelector(getUserId);
  // The request names no store: the server answers for the one that the customer shops at.
  const { store_location_id } = useGroceryStore().store;
  const question = { ...rest, hideUnavailable };
  return useQuery({
    queryKey: [QUERIES.DELIVERY_WINDOWS, { ...question, store_location_id }],
    queryFn: () => deliveryWindowsFetcher(question),
    enabled: enabled && Boolean(userId),
    staleTime: 5 * TIME_IN_MILLISECONDS.MINUTE,
    placeholderData: NO_WINDOWS,
  });
}
