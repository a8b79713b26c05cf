import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { DeliveryWindows } from '../../checkout/DeliveryWindows';
import { NoWindows } from '../../checkout/NoWindows';
import type { TimeSlot } from '../../checkout/TimeSlot';
import { useDeliveryWindowsQuery } from '../../checkout/useDeliveryWindowsQuery';
import { EmptyState } from '../../components/feedback/EmptyState';
import { useByClock } from '../../components/hooks/useByClock';
import { FormLock } from '../../components/inputs/FormLock';
import { ActivityIndicatorOverlay } from '../../components/overlays/ActivityIndicatorOverlay';
import { CloseablePageHeaderWithSubtitle } from '../../components/page-header/PageHeaderWithSubtitle';
import { CloseablePageHeaderWithTitle } from '../../components/page-header/PageHeaderWithTitle';
import { Page } from '../../components/page/Page';
import { PageFooterCTA } from '../../components/page/PageFooter';
import { PageScrollView } from '../../components/page/PageScrollView';
import { Heading } from '../../components/text/Heading';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import type { Routes } from '../../navigation/routes';
import { isRefusal } from '../../net/callApi';
import { useGroceryStore } from '../../stores/useGroceryStore';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import type { OrderRecord } from '../OrderRecord';
import { useOrderTimeZone } from '../parts/useOrderTimeZone';
import { getDeliveryWindowText } from '../record/getDeliveryWindowText';
import { buildDeliveryWindowAnalytics, type WindowInList } from './buildDeliveryWindowAnalytics';
import { useReschedule } from './useReschedule';

/** Below this height the large titles would leave room for one window. */
const LOW_WINDOW = 500;

/** Another window, for an order that the service has moved. */
export function OrderReschedule() {
  const { order, isFromBranchLink } = useRoute<RouteProp<Routes, 'OrderReschedule'>>().params;
  const { submit, isSubmitting, close } = useReschedule(order.id, isFromBranchLink);
  const { data, isFetched, isFetching, isError, error, refetch } = useWindowsOf(order);
  const [chosen, setChosen] = useState<WindowInList>();
  const timeZone = useOrderTimeZone(order);
  const movedTo =
    useByClock(() => getDeliveryWindowText(order, timeZone).rescheduledToText) ?? order.time_window;
  const moved = movedTo ? format(TEXT.RESCHEDULE_TEXT, movedTo) : undefined;
  const isLow = useWindowDimensions().height < LOW_WINDOW;
  const isPickUp = Boolean(order.shop_only);

  const inList = (timeSlot: TimeSlot, index: number) => ({
    orderId: order.id,
    timeSlot,
    isFirstAvailable: timeSlot.time_slot_id === data?.firstAvailable?.time_slot_id,
    index,
  });
  const trackViewed = (window: WindowInList) =>
    AnalyticsService.track('Delivery Window Viewed', buildDeliveryWindowAnalytics(window));

  // The server gives the windows of the store that the customer shops at, whichever the order's is.
  const isOfCurrentStore = order.store?.store_id === useGroceryStore().store.store_id;
  const hasWindows = isOfCurrentStore && Boolean(data?.firstAvailable);
  // Others choose, too: the windows that are read anew may lack it.
  const isOffered = data?.timeSlots.some(({ timeSlots }) =>
    timeSlots.some(({ time_slot_id }) => time_slot_id === chosen?.timeSlot.time_slot_id),
  );
  let wayOut: string | undefined;
  if (!isOfCurrentStore) wayOut = format(TEXT.RESCHEDULE_SWITCH_STORES, order.store?.name ?? '');
  // No further try helps, for example once the order's address has been deleted.
  else if (error && isRefusal(error)) wayOut = TEXT.RESCHEDULE_NOT_EDITABLE;
  return (
    // A page keeps the large title that it was once given.
    <Page key={String(isLow)}>
      {isLow ? (
        <CloseablePageHeaderWithTitle title={TEXT.ORDER_RESCHEDULE} onDismiss={close} />
      ) : (
        <CloseablePageHeaderWithSubtitle
          title={TEXT.ORDER_RESCHEDULE}
          subTitle={moved}
          onClose={close}
        />
      )}
      <PageScrollView
        scrollEnabled={!hasWindows}
        contentContainerStyle={hasWindows && cls('flx-i')}
      >
        <View style={cls(isLow ? 'flx-row flx-wrap aib gutter-h' : 'gutter-h pt3 pb1')}>
          {isLow && moved && <Text style={cls('mr2 f_b2 GREY_6')}>{moved}</Text>}
          <Heading level={2} style={cls(isLow ? 'f_c2' : 'f_t2')}>
            {TEXT.NEED_A_DIFF_WINDOW}
          </Heading>
        </View>
        {data && hasWindows ? (
          // Here, since a phone that is turned gets another page.
          <FormLock value={isSubmitting}>
            <DeliveryWindows
              deliveryWindows={data.timeSlots}
              timeZone={timeZone}
              selectedTimeSlot={chosen?.timeSlot}
              onTimeSlotSelected={(slot, index) => setChosen(inList(slot, index))}
              onItemImpression={({ item, index }) => trackViewed(inList(item, index))}
              isPickUp={isPickUp}
              hideEarlyDelivery
            />
          </FormLock>
        ) : (
          isFetched &&
          (wayOut ? (
            <EmptyState text={wayOut} style={cls('gutter pt4')} />
          ) : (
            <NoWindows
              isAwaited={isFetching}
              isError={isError}
              isPickUp={isPickUp}
              onRetry={refetch}
            />
          ))
        )}
      </PageScrollView>
      <PageFooterCTA
        text={TEXT.SELECT_DELIVERY_WINDOW}
        disabled={!hasWindows || !isOffered}
        isInProgress={isSubmitting}
        onPress={() => chosen && submit(chosen)}
      />
      <ActivityIndicatorOverlay visible={!isFetched} />
    </Page>
  );
}

const useWindowsOf = ({ customer_address_id, order_lines = [] }: OrderRecord) =>
  useDeliveryWindowsQuery({
    customer_address_id,
    contains_alcohol: order_lines.some((line) => line.requested_product.termsRequired),
    order_line_count: order_lines.length,
    hideUnavailable: true,
  });
