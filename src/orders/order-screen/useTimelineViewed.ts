import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { AnalyticsService } from '../../analytics/AnalyticsService';
import { ORDER_EVENTS, ORDER_STAGES } from '../../analytics/vocabulary';
import { ORDER_STATUS } from '../../config/constants';
import type { OrderRecord } from '../OrderRecord';
import { getOrderById } from '../ordersSelectors';
import { isOrderCancelled } from '../record/orderStatuses';

/** Tracks each look at an order, and each stage that it reaches meanwhile. */
export function useTimelineViewed(orderId: number | undefined) {
  const order: Partial<OrderRecord> = useSelector(getOrderById(orderId)) ?? {};
  const isFocused = useIsFocused();
  const track = useEffectEvent(() =>
    AnalyticsService.track(
      ORDER_EVENTS.POST_ORDER_TIMELINE_VIEWED,
      buildOrderStageAnalytics(order),
    ),
  );
  useEffect(() => {
    if (isFocused && !isOrderCancelled(order.status)) track();
  }, [isFocused, orderId, order.status]);
}

function buildOrderStageAnalytics({ id, status = '', editable }: Partial<OrderRecord>) {
  const stages: Partial<Record<string, string>> = {
    [ORDER_STATUS.OPEN]: ORDER_STAGES.ORDER_PLACED,
    [ORDER_STATUS.CLAIMED]: editable
      ? ORDER_STAGES.ORDER_CLAIMED_EDITABLE
      : ORDER_STAGES.ORDER_CLAIMED_LOCKED,
    [ORDER_STATUS.SHOPPING]: ORDER_STAGES.ORDER_SHOPPING,
    [ORDER_STATUS.PROCESSED]: ORDER_STAGES.ORDER_PROCESSED,
    [ORDER_STATUS.DELIVERED]: ORDER_STAGES.ORDER_DELIVERED,
    [ORDER_STATUS.READY_FOR_PICKUP]: ORDER_STAGES.ORDER_READY_FOR_PICKUP,
  };
  return stages[status] ? { order_id: id, order_stage: stages[status] } : undefined;
}
