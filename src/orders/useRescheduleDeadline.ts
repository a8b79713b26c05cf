import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { ORDER_STATUS } from '../config/constants';
import { getReschedulable } from '../user/featureTogglesSelectors';
import type { OrderRecord } from './OrderRecord';

/** Until when the service lets an order be moved to another window. A deadline that has passed is none. */
export const getRescheduleDeadline = (
  { reschedulable_by_end_time: deadline }: Pick<OrderRecord, 'reschedulable_by_end_time'>,
  now = Date.now(),
) => (deadline && Date.parse(deadline) > now ? deadline : undefined);

/** The same for an order that the customer can still move in the app. It ends on a screen that stays open, too. */
export function useRescheduleDeadline(order: OrderRecord) {
  const end = Date.parse(order.reschedulable_by_end_time ?? '');
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    if (!end) return undefined;
    // Timers may be a moment early.
    const timer = setTimeout(() => setNow(Date.now()), end + 10 - Date.now());
    return () => clearTimeout(timer);
  }, [end]);
  const canBeMoved = useSelector(getReschedulable) && canBeMovedAgain(order);
  return canBeMoved ? getRescheduleDeadline(order, now) : undefined;
}

const canBeMovedAgain = ({ rescheduled, shop_only, status }: OrderRecord) =>
  rescheduled && !shop_only && (status === ORDER_STATUS.OPEN || status === ORDER_STATUS.CLAIMED);
