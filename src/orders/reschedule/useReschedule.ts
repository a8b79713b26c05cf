import { useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { showOkAlert } from '../../components/overlays/alerts';
import { NavigationService, pushAndWait } from '../../navigation/NavigationService';
import { useIsStillOpen } from '../../navigation/useIsStillOpen';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import type { ApiError } from '../../net/callApi';
import { describeFailure } from '../../net/displayLarkoAPIError';
import { request } from '../../net/fetchWithAuth';
import { TEXT } from '../../text/TEXT';
import { fetchOrder } from '../ordersActions';
import { rescheduleOrderEndpoint } from '../ordersRequests';
import { buildDeliveryWindowAnalytics, type WindowInList } from './buildDeliveryWindowAnalytics';

const isRefusal = ({ status = 0 }: ApiError) => status >= 400 && status < 500;

/** The two ways out of the screen: with another window, or without. */
export function useReschedule(orderId: number, isFromBranchLink?: boolean) {
  const dispatch = useDispatch();
  const removeRoute = useRemoveRoute();
  const isStillOpen = useIsStillOpen();

  function close() {
    if (!isStillOpen()) return;
    removeRoute();
    if (!isFromBranchLink) return;
    NavigationService.navigate('Orders');
    NavigationService.navigate('Order', { orderId });
  }

  const { mutate: submit, isPending } = useMutation({
    mutationFn: ({ timeSlot }: WindowInList) =>
      request(rescheduleOrderEndpoint({ orderId, timeSlotId: timeSlot.time_slot_id })),
    onSuccess(_, chosen) {
      AnalyticsService.track('Delivery Window Submitted', buildDeliveryWindowAnalytics(chosen));
      // The order's screen loads when it comes to the front: too early, for whoever did not wait here.
      if (isStillOpen()) close();
      else dispatch(fetchOrder(orderId));
    },
    onError(error: ApiError) {
      if (isRefusal(error)) void pushAndWait('RescheduleClosedModal').then(close);
      else void showOkAlert({ title: TEXT.ERROR, body: describeFailure(error) });
    },
  });
  return { submit, isSubmitting: isPending, close };
}
