import { useNavigation } from '@react-navigation/native';
import { useMutation } from '@tanstack/react-query';
import { useDispatch } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { showOkAlert } from '../../components/overlays/alerts';
import { NavigationService, pushAndWait } from '../../navigation/NavigationService';
import { useRemoveRoute } from '../../navigation/useRemoveRoute';
import { type ApiError, isRefusal } from '../../net/callApi';
import { explainFailure } from '../../net/explainFailure';
import { QUERIES } from '../../net/QUERIES';
import { reloadQueries } from '../../net/reloadQueries';
import { sendChange } from '../../net/settle';
import { PATIENCE_MS, untilAnswered } from '../../net/untilAnswered';
import { OPEN_ORDERS } from '../../state/actionTypes';
import { workInTurn } from '../../state/inTurn';
import { TEXT } from '../../text/TEXT';
import { fetchOrder } from '../fetchOrder';
import { fetchOrder as loadOrder } from '../ordersActions';
import * as requests from '../ordersRequests';
import type { ServerOrder } from '../ServerOrder';
import { getRescheduleDeadline } from '../useRescheduleDeadline';
import { lineOfOrder } from '../workflows/takeOrderChanges';
import { buildDeliveryWindowAnalytics, type WindowInList } from './buildDeliveryWindowAnalytics';

/** The two ways out of the screen: with another window, or without. */
export function useReschedule(orderId: number, isFromBranchLink?: boolean) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const removeRoute = useRemoveRoute();

  function close() {
    const leadsOn = isFromBranchLink && navigation.isFocused();
    removeRoute();
    if (!leadsOn) return;
    NavigationService.navigate('Orders');
    NavigationService.navigate('Order', { orderId });
  }

  const { mutate: submit, isPending } = useMutation({
    mutationFn: ({ timeSlot: { time_slot_id, start_time } }: WindowInList) =>
      workInTurn(lineOfOrder(orderId), () =>
        sendChange<unknown, ServerOrder>(
          requests.rescheduleOrderEndpoint({ orderId, timeSlotId: time_slot_id }),
          {
            read: requests.fetchOrder(orderId),
            find: ({ time_start }) =>
              Date.parse(time_start ?? '') === Date.parse(start_time) || undefined,
          },
        ),
      ),
    onSuccess(_, chosen) {
      AnalyticsService.track('Delivery Window Submitted', buildDeliveryWindowAnalytics(chosen));
      dispatch({ type: OPEN_ORDERS.ORDER_RESCHEDULE_SUCCESS, payload: { orderId } });
      close();
    },
    async onError(error: ApiError) {
      if (!isRefusal(error) || (await isStillMovable(orderId))) {
        void explainFailure(error);
        dispatch(loadOrder(orderId, true)); // perhaps moved all the same
        void reloadQueries([QUERIES.DELIVERY_WINDOWS]);
      } else if (navigation.isFocused()) void pushAndWait('RescheduleClosedModal').then(close);
      else void showOkAlert({ title: TEXT.WINDOW_CLOSED_TITLE, body: TEXT.WINDOW_CLOSED_MESSAGE });
    },
  });
  return { submit, isSubmitting: isPending, close };
}

/** Then only the window was refused: it may be full, hours before the last moment to choose another. */
async function isStillMovable(orderId: number) {
  const read = () => fetchOrder(orderId);
  const order = await untilAnswered(read, { patience_ms: PATIENCE_MS }).catch(NOOP);
  return !order || !!getRescheduleDeadline(order);
}
